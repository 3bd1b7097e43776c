// What the encryption of phones gets for `readable-stream`, which is 100 kB of bytecode. It is there so that data can
// be piped through a hash. Nobody does, but the classes need one to extend.
class Transform {}

module.exports = { Transform, Stream: { Transform } }
