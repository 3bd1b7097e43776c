// npm runs this after every install.
import { readFileSync, writeFileSync } from 'node:fs'

function mend(path, change) {
  const file = `node_modules/${path}`
  writeFileSync(file, change(readFileSync(file, 'utf8')))
}

// The date picker names an iOS module provider that it doesn't implement, so a debug build would open on a red
// screen. The wheels are a component, and need none.
mend('react-native-date-picker/package.json', (text) => {
  const datePicker = JSON.parse(text)
  delete datePicker.codegenConfig.ios.modulesProvider
  return `${JSON.stringify(datePicker, null, 2)}\n`
})

// The video kit declares two fields of an event as "a size or a boolean", which React Native's code generator
// refuses. Native code hands an event over as a plain dictionary, so the declared type changes nothing there.
mend('opentok-react-native/src/NativeOpentok.ts', (text) =>
  text.replace(/(oldValue|newValue):\s+\| \{[^}]*\}\s+\| boolean;/g, '$1: Object;'),
)

// On Android the web view kit lends the app's camera to every page. Only a page of our own whose film may start by
// itself gets it (platform/WebPage).
mend(
  'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
  (text) => {
    const mended = text.replace(
      /(public void onPermissionRequest\(final PermissionRequest request\) \{\n)(?! *if \(mWebView)/,
      `$1        if (mWebView.getSettings().getMediaPlaybackRequiresUserGesture()) {
            request.deny();
            return;
        }
`,
    )
    if (!mended.includes('request.deny();\n            return;'))
      throw new Error('A new version of the web view kit would lend the camera to every page')
    return mended
  },
)
