const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const DECLARATION = /(withModuleName: |getMainComponentName\(\): String = )"\w+"/;

/** Lets the native shells ask for the root component by the name under which src/app/registerApp.ts registers it. */
module.exports = function withRootComponentName(config, { name }) {
  const rename = (file) => {
    const { contents } = file.modResults;
    if (!DECLARATION.test(contents)) {
      throw new Error('The native template names its root component in another way than expected');
    }
    file.modResults.contents = contents.replace(DECLARATION, `$1"${name}"`);
    return file;
  };
  return withMainActivity(withAppDelegate(config, rename), rename);
};
