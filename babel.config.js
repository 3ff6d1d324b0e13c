const isMessageSource = (path) => Boolean(path) && !path.includes('node_modules');

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  overrides: [
    {
      test: isMessageSource,
      plugins: [
        // The app's own build runs the compiler by itself. Here it comes first, so that tests meet what it freezes.
        ...(api.env('test') ? ['babel-plugin-react-compiler', '@babel/plugin-transform-dynamic-import'] : []),
        ['formatjs', { ast: true }],
      ],
    },
  ],
});
