// Medical papers that wait to be sent must not reach a phone's backup. Android's backups are off altogether.
const { withAppDelegate } = require('expo/config-plugins')

const LAUNCH_END = '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)'

// The folder is "uploads" of src/platform/files.ts.
const EXCLUSION = `    var uploads = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("kivo-uploads", isDirectory: true)
    var outOfBackups = URLResourceValues()
    outOfBackups.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: uploads, withIntermediateDirectories: true)
    try? uploads.setResourceValues(outOfBackups)

`

module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults
    if (contents.includes(EXCLUSION)) return mod
    if (!contents.includes(LAUNCH_END)) throw new Error('AppDelegate has changed: uploads would be backed up')
    mod.modResults.contents = contents.replace(LAUNCH_END, EXCLUSION + LAUNCH_END)
    return mod
  })
