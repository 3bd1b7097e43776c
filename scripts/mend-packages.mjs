// npm runs this after every install.
import { readFileSync, writeFileSync } from 'node:fs'

function mend(path, change) {
  const file = `node_modules/${path}`
  writeFileSync(file, change(readFileSync(file, 'utf8')))
}

/** Each change names what it takes out and what it puts in. */
const replaceIn = (path, complaint, changes) =>
  mend(path, (text) =>
    changes.reduce((mended, [before, after]) => {
      if (mended.includes(after)) return mended
      if (!mended.includes(before)) throw new Error(`A new version of ${complaint}`)
      return mended.replaceAll(before, after)
    }, text),
  )

/** Android takes the library that ships with such a kit, ready made, unless none is named. */
const buildFromSource = (kit) =>
  mend(`${kit}/expo-module.config.json`, (text) => {
    const config = JSON.parse(text)
    delete config.android.publication
    return `${JSON.stringify(config, null, 2)}\n`
  })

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

// On Android the video kit gives up silently when it is to publish before the member's own picture is on the screen.
// They would be in the call unseen and unheard.
mend(
  'opentok-react-native/android/src/main/java/com/opentokreactnative/OpentokReactNativeModule.java',
  (text) => {
    const mended = text.replace(
      /( {12}mSession\.publish\(publisher\);\n {8}\})\n/,
      `$1 else {
            UiThreadUtil.runOnUiThread(() -> publish(sessionId, publisherId), 50);
        }
`,
    )
    if (!mended.includes('() -> publish(sessionId, publisherId)'))
      throw new Error('A new version of the video kit may leave members unseen in a call')
    return mended
  },
)

// On iPhones it gives up in the same way: it asks once, a tenth of a second after the page has asked for the picture.
replaceIn(
  'opentok-react-native/ios/OpentokReactNative.swift',
  'the video kit may leave members of iPhones unseen in a call',
  [
    [
      `        guard let publisher = OTRN.sharedState.publishers[publisherId] else {
            return
        }

        guard let session = OTRN.sharedState.sessions[sessionId] else {
            return
        }

        session.publish(`,
      `        guard let session = OTRN.sharedState.sessions[sessionId] else {
            return
        }

        guard let publisher = OTRN.sharedState.publishers[publisherId] else {
            if session.sessionConnectionStatus == .connected {
                DispatchQueue.main.asyncAfter(deadline: .now() + 0.05) {
                    self.publish(sessionId, publisherId: publisherId)
                }
            }
            return
        }

        session.publish(`,
    ],
  ],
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

// On Android the payment kit ends the app when it asks how a payment stands and gets no answer, as without a network.
mend(
  '@stripe/stripe-react-native/android/src/main/java/com/reactnativestripesdk/StripeSdkModule.kt',
  (text) => {
    const mended = text.replace(
      /launch \{\n( +val \w+ = stripe\.retrieve\w+\(clientSecret\)\n.*\n) {4}\}/g,
      `launch {
      try {
$1      } catch (error: Exception) {
        promise.resolve(createError(ErrorType.Unknown.toString(), error))
      }
    }`,
    )
    if (/launch \{\s+val \w+ = stripe\.retrieve/.test(mended))
      throw new Error('A new version of the payment kit would end the app while a payment is asked after')
    return mended
  },
)

// On Android the analytics kit listens for links, which hold password tokens and name illnesses. It keeps each one for
// an event that we don't use, and writes it into the system's log.
mend(
  '@segment/analytics-react-native/android/src/main/java/com/segmentanalyticsreactnative/AnalyticsReactNativeModule.kt',
  (text) => {
    const mended = text.replace(/^ *reactContext\.add(Activity|Lifecycle)EventListener\(this\)\n/gm, '')
    if (mended.includes('EventListener(this)'))
      throw new Error('A new version of the analytics kit would write links into the log')
    return mended
  },
)

// Neither kit of sounds and films stops on Android when the headphones are taken off: the loudspeaker would go on.
for (const [kit, source, anchor] of [
  ['expo-audio', 'audio/AudioPlayer.kt', '.setAudioAttributes(AudioAttributes.DEFAULT, false)'],
  ['expo-video', 'video/player/VideoPlayer.kt', 'setLoadControl(loadControl)'],
]) {
  replaceIn(
    `${kit}/android/src/main/java/expo/modules/${source}`,
    `${kit} would play on without headphones`,
    [[anchor, `${anchor}.setHandleAudioBecomingNoisy(true)`]],
  )
  buildFromSource(kit)
}

// A JPEG knows no transparency, and Android turns it black: a paper whose letters stand on nothing would be all black.
replaceIn(
  'expo-image-manipulator/android/src/main/java/expo/modules/imagemanipulator/ImageManipulatorModule.kt',
  'the picture kit may turn papers black',
  [
    [
      'val resultBitmap = image.ref\n',
      `val resultBitmap = if (image.ref.hasAlpha() && options.format.compressFormat == Bitmap.CompressFormat.JPEG) {
          image.ref.copy(Bitmap.Config.ARGB_8888, true).also {
            android.graphics.Canvas(it).drawColor(android.graphics.Color.WHITE, android.graphics.PorterDuff.Mode.DST_OVER)
          }
        } else {
          image.ref
        }
`,
    ],
  ],
)
buildFromSource('expo-image-manipulator')

// On Android the file picker copies what is chosen on the thread that draws. While a paper came from a cloud or a mail, the
// app would stand still until the system offers to close it, with the form that the paper is for.
replaceIn(
  'expo-document-picker/android/src/main/java/expo/modules/documentpicker/DocumentPickerModule.kt',
  'the file picker may stop the app while it copies',
  [
    ['val promise = pendingPromise!!\n\n      if', 'val promise = pendingPromise!!\n\n      Thread { if'],
    ['pendingPromise = null\n    }', 'pendingPromise = null }.start()\n    }'],
  ],
)
buildFromSource('expo-document-picker')

// On Android the kit behind `fetch` takes an answer that broke off on its way for a whole one. As on iPhones, whoever
// reads it must hear of the error.
const fetchKit = 'expo/android/src/main/java/expo/modules/fetch'
const mendFetch = (file, changes) =>
  replaceIn(`${fetchKit}/${file}`, 'expo may take half an answer for a whole one', changes)
mendFetch('NativeResponse.kt', [
  [
    '\n      this@NativeResponse.state = ResponseState.BODY_COMPLETED',
    '\n      if (error == null) this@NativeResponse.state = ResponseState.BODY_COMPLETED',
  ],
  [
    'fun startStreaming(): ByteArray? {\n    if',
    'fun startStreaming(): ByteArray? {\n    error?.let { throw it }\n    if',
  ],
])
mendFetch('ExpoFetchModule.kt', [
  [
    'response.waitForStates(listOf(ResponseState.BODY_COMPLETED)) {',
    `response.waitForStates(listOf(ResponseState.BODY_COMPLETED, ResponseState.ERROR_RECEIVED)) {
          response.error?.let { error ->
            promise.reject(error.toCodedException())
            return@waitForStates
          }`,
  ],
])

// On iPhones the same kit tells of each step of an answer a moment later, and by then looks at where the answer stands. One
// that is whole in that moment, as short ones are while others are being read, has never begun for whoever waits for it.
replaceIn('expo/ios/Fetch/NativeResponse.swift', 'expo may leave requests without their answer', [
  [
    'didSet {\n      dispatchQueue.async {',
    'didSet {\n      let reached = state\n      dispatchQueue.async {',
  ],
  ['removeAll { $0(self.state) == true }', 'removeAll { $0(reached) == true }'],
])

// iOS 27 demands an app whose windows belong to scenes: see enableSceneSupport in app.config.js. The kit of the icon's shortcuts
// looks for the one that started the app where iOS then no longer puts it.
replaceIn(
  'expo-quick-actions/ios/AppDelegate.swift',
  'the shortcuts’ kit may forget the one that started the app',
  [
    [
      '    NotificationCenter.default.post(',
      '    initialAction = shortcutItem\n    NotificationCenter.default.post(',
    ],
  ],
)

// And pickers look for the window to open above in a way that no longer always finds it. package.json has this kit built from
// its sources.
replaceIn('expo-modules-core/ios/Utilities/Utilities.swift', 'pickers may not open on iPhones', [
  ['UIApplication.shared.keyWindow?', 'SceneGeometry.keyWindow()?'],
])

// The kit that shows a PDF opens it anew, at its beginning, whenever one of its properties changes. It is to do so for another
// paper alone, and to change its scale in place, or not at all when it gets 0 (platform/PdfView).
const mendPdf = (file, changes) =>
  replaceIn(`react-native-pdf/${file}`, 'the PDF kit may open a paper anew at each zoom', changes)
mendPdf('ios/RNPDFPdf/RNPDFPdfView.mm', [
  [
    'if (_path != RCTNSStringFromStringNilIfEmpty(newProps.path)) {',
    'if (![_path isEqualToString:RCTNSStringFromString(newProps.path)]) {',
  ],
  ['if (_scale != newProps.scale) {', 'if (newProps.scale > 0 && _scale != newProps.scale) {'],
  // The pages would be laid out in the middle of a pinch.
  [
    'oldProps:oldProps];\n    [self didSetProps:updatedPropNames];',
    'oldProps:oldProps];\n    if (updatedPropNames.count > 0) [self didSetProps:updatedPropNames];',
  ],
  // iOS uses the view again for the next paper, which may be the same one.
  ['    _page = 1;\n    _scale = 1;', '    _path = nil;\n    _page = 1;\n    _scale = 1;'],
])
mendPdf('android/src/main/java/org/wonday/pdf/PdfManager.java', [
  [
    `super.onAfterUpdateTransaction(pdfView);
        if (pdfView != null) {
            pdfView.post(pdfView::drawPdf);
        }`,
    'super.onAfterUpdateTransaction(pdfView); // setPath draws.',
  ],
])
mendPdf('android/src/main/java/org/wonday/pdf/PdfView.java', [
  [
    '        this.scale = scale;\n',
    `        if (scale <= 0) return;
        this.scale = scale;
        if (getPageCount() == 0) return;
        zoomCenteredTo(scale, new android.graphics.PointF(getWidth() / 2f, getHeight() / 2f));
        loadPages();
`,
  ],
  // It took a wider page for a zoom.
  ['"scaleChanged|"+(pageWidth/originalWidth)', '"scaleChanged|"+getZoom()'],
])

// The kit that finds the face compares the mode that it is told with a word that it never gets, and always takes the fast one.
const mendFaces = (file, changes) =>
  replaceIn(
    `react-native-vision-camera-face-detector/${file}`,
    'the face kit may not see a member who stands three metres away',
    changes,
  )
mendFaces(
  'android/src/main/java/com/margelo/nitro/camera/facedetector/extensions/FaceDetectorOptions+toMLFaceDetectorOptions.kt',
  [['performanceMode.toString() == "accurate"', 'performanceMode.toString() == "ACCURATE"']],
)
mendFaces('ios/Extensions/ML+FaceDetectorOptions.swift', [
  ['performanceMode: Any?', 'performanceMode: PerformanceMode?'],
  ['String(describing: performanceMode) == "accurate"', 'performanceMode == .accurate'],
])

// On iPhones the date picker gives its wheels the new date before the new bounds. The former ones may hold it back, and the wheels
// would show another hour than the one that is sent.
replaceIn('react-native-date-picker/ios/RNDatePicker.mm', 'the date picker may show another hour', [
  [
    `[_picker setMinimumDate: iso8601StringToNSDate(newViewProps.minimumDate)];
    }`,
    `[_picker setMinimumDate: iso8601StringToNSDate(newViewProps.minimumDate)];
    }
    if(oldViewProps.date != newViewProps.date) [_picker setDate: iso8601StringToNSDate(newViewProps.date)];`,
  ],
])
