/**
 * Sizes follow the window, so texts must not also follow the system's text size. React Native has
 * no app-wide switch for that any more: this sets it on every text.
 */
const TEXTS = ['Text', 'TextInput', 'Animated.Text'];
const steadyTextSize = ({ types: t }) => ({
  visitor: {
    JSXOpeningElement({ node }) {
      const { name, attributes } = node;
      const path = t.isJSXMemberExpression(name) ? [name.object, name.property] : [name];
      if (!TEXTS.includes(path.map((part) => part.name).join('.'))) return;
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
