using Tallowen.Server;

namespace Tallowen.Client.Tests;

public sealed class CodecTests
{
    private readonly MessageCodec codec = new("sesame7");

    [Theory]
    [InlineData(2, ControlFlag.Encryption, 13)]
    [InlineData(9, ControlFlag.Encryption, 21)]
    [InlineData(70000, ControlFlag.Encryption, 70005)]
    [InlineData(100, ControlFlag.Encryption | ControlFlag.Compression, 0)]
    public void Frames_hold_whole_blocks_the_length_and_the_flags(int size, ControlFlag flags, int length)
    {
        var message = new BitBuffer();
        for (var i = 0; i < size; i++) message.Write((byte)(size > 200 ? i * 7919 >> 3 : 1));
        var frame = codec.EncodeMessage(message).ToArray();
        Assert.Equal(flags, (ControlFlag)frame[^1]);
        Assert.Equal(0, (frame.Length - 5) % 8);
        if (length > 0) Assert.Equal(length, frame.Length);
        Assert.Equal(message.Content.ToArray(), codec.DecodeMessage(frame).Content.ToArray());
    }

    [Theory]
    [InlineData(false, false, ControlFlag.None)]
    [InlineData(true, false, ControlFlag.Compression)]
    [InlineData(false, true, ControlFlag.Encryption)]
    public void Each_stage_can_be_left_out(bool compresses, bool encrypts, ControlFlag flags)
    {
        (codec.EnableCompression, codec.EnableEncryption) = (compresses, encrypts);
        var content = new byte[100];
        var frame = codec.EncodeMessage(new BitBuffer(content, 800)).ToArray();
        Assert.Equal(flags, (ControlFlag)frame[^1]);
        Assert.Equal(content, new MessageCodec("sesame7").DecodeMessage(frame).Content.ToArray());
    }

    [Fact]
    public void The_cipher_is_the_one_that_servers_know()
    {
        // One block of zeros against the textbook form, which spreads no keys beforehand.
        var block = new byte[8];
        new XteaCipher("sesame7").Encrypt(block);
        Assert.Equal(Textbook(), Convert.ToHexString(block));
    }

    [Theory]
    [InlineData("")]
    [InlineData("02")]
    [InlineData("0102030405060708090A0B0C6000000002")]
    [InlineData("01020304050607084100000002")]
    [InlineData("01")]
    [InlineData("FFFF0001")]
    public void Frames_that_break_the_rules_are_refused(string hex) =>
        Assert.Throws<InvalidDataException>(() => codec.DecodeMessage(Convert.FromHexString(hex)));

    [Fact]
    public void A_plain_frame_is_read_as_it_is() => Assert.Equal(0x0201, codec.DecodeMessage([1, 2, 0]).ReadUInt16());

    [Fact]
    public void Replies_from_afar_become_the_same_events()
    {
        RunningGame.Start();
        var hub = ClientService.Instance;
        var replies = typeof(IClientService).GetMethods().Select(static raise => raise.Name["Raise".Length..^"Event".Length]);
        Assert.Equal(replies.Order(), Enum.GetNames<ClientServiceMsgType>().Order());
        Assert.Equal(replies.Count(), hub.Handlers.Count);
        var heard = "";
        hub.ReplyLoginEvent += (result, session) => heard = $"{result} {session}";
        var message = new BitBuffer();
        message.Write((int)LoginResult.Success);
        message.Write("abc");
        hub.Handlers.GetHandler(60295)!(message);
        Assert.Equal("Success abc", heard);
    }

    private static string Textbook()
    {
        var digest = System.Security.Cryptography.SHA1.HashData("sesame7"u8);
        uint a = 0, b = 0, sum = 0;
        for (var i = 0; i < 32; i++)
        {
            a += (((b << 4) ^ (b >> 5)) + b) ^ (sum + BitConverter.ToUInt32(digest, (int)(sum & 3) * 4));
            sum += 0x9E3779B9;
            b += (((a << 4) ^ (a >> 5)) + a) ^ (sum + BitConverter.ToUInt32(digest, (int)((sum >> 11) & 3) * 4));
        }

        return $"{a:X8}{b:X8}";
    }
}
