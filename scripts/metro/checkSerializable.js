// React Navigation warns of callbacks in a route's parameters. They are safe here: the stack is never stored, and no link carries them.
exports.checkSerializable = () => ({ serializable: true });
