const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const DECLARATIONS = /(withModuleName: |getMainComponentName\(\): String = )"main"/;

/** Lets the native shells ask for the root component by the name under which src/app/registerApp.ts registers it. */
module.exports = function withRootComponentName(config, { name }) {
  const rename = (file) => {
    const { contents } = file.modResults;
    file.modResults.contents = contents.replace(DECLARATIONS, `$1"${name}"`);
    if (file.modResults.contents === contents) {
      throw new Error('The native template names its root component in another way than expected');
    }
    return file;
  };
  return withMainActivity(withAppDelegate(config, rename), rename);
};
