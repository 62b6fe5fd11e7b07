/**
 * Sizes follow the window, so texts must not also follow the system's text size. React Native has
 * no app-wide switch for that any more: this sets it on every text that doesn't decide itself.
 */
const steadyTextSize = ({ types: t }) => ({
  visitor: {
    JSXOpeningElement({ node }) {
      const { name, attributes } = node;
      if (!t.isJSXIdentifier(name) || !['Text', 'TextInput'].includes(name.name)) return;
      const decides = attributes.some((attribute) => attribute.name?.name === 'allowFontScaling');
      if (decides) return;
      const off = t.jsxExpressionContainer(t.booleanLiteral(false));
      attributes.unshift(t.jsxAttribute(t.jsxIdentifier('allowFontScaling'), off));
    },
  },
});

module.exports = (api) => {
  const platform = api.caller((caller) => caller?.platform);
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      platform !== 'web' && steadyTextSize,
      // Jest runs plain scripts, which know no import().
      isTest && 'dynamic-import-node',
    ].filter(Boolean),
  };
};
