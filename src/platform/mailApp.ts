import { Linking, Platform } from 'react-native'
import { alerts } from './alerts'

/** Shows the member's inbox. Where several apps could, it lets them choose. False when there is none. */
export type OpenMailApp = (words: { cancel: string }) => Promise<boolean>

/** Android's FLAG_ACTIVITY_NEW_TASK: the mail app opens beside this one, and not inside it. */
const NEW_TASK = 0x10000000

async function openOnAndroid() {
  const { startActivityAsync } = await import('expo-intent-launcher')
  return startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: NEW_TASK,
  }).then(
    () => true,
    () => false,
  )
}

/** iOS only tells whether one is installed for the schemes that app.config.js declares. */
const IOS_APPS = {
  Mail: 'message://',
  Gmail: 'googlegmail://',
  Outlook: 'ms-outlook://',
  'Yahoo Mail': 'ymail://',
  'Proton Mail': 'protonmail://',
  Spark: 'readdle-spark://',
}

async function openOnIos({ cancel }: { cancel: string }) {
  const all = Object.entries(IOS_APPS).map(([text, scheme]) => ({
    text,
    scheme,
    onPress: () => void Linking.openURL(scheme).catch(() => {}),
  }))
  const answers = await Promise.all(all.map(({ scheme }) => Linking.canOpenURL(scheme).catch(() => false)))
  const installed = all.filter((_, index) => answers[index])
  if (installed.length > 1) alerts.choose({ options: installed, cancelText: cancel })
  else installed[0]?.onPress()
  return installed.length > 0
}

/** Absent in a browser, which knows of no mail app. */
export const openMailApp: OpenMailApp | undefined = Platform.OS === 'android' ? openOnAndroid : openOnIos
