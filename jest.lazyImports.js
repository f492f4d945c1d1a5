// Jest can't run import(): this Babel plugin turns it into a require inside a promise.
module.exports = () => ({ pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true) });
