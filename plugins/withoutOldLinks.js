// Android keeps what started the app, and hands it over again when the app is taken from the list of recent ones: an old
// link or push would open its page a second time.
const { withMainActivity } = require('expo/config-plugins')

const START = '    super.onCreate(null)\n'
const FORGETTING = `    val isFromRecents = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromRecents || savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
`
// A new link can also arrive while such a start is under way. The script then reads it from here.
const NEW_LINKS = `
  override fun onNewIntent(newIntent: android.content.Intent) {
    intent = newIntent
    super.onNewIntent(newIntent)
  }
`
const CREATED = `${START}  }\n`

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults
    if (contents.includes(FORGETTING)) return mod
    if (!contents.includes(CREATED)) throw new Error('MainActivity has changed: old links would open again')
    mod.modResults.contents = contents.replace(CREATED, FORGETTING + CREATED + NEW_LINKS)
    return mod
  })
