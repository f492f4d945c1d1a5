// Jest can't run import() as it stands: this Babel plugin makes it a require that answers later.
module.exports = () => ({ pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true) });
