import { ActionSheetIOS, Alert, Platform } from 'react-native'
import { lockGate } from './lockGate'
import { speakNow } from './speaksNow'

export interface AlertButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface AlertRequest {
  title: string
  message?: string
  /** One to three, the main one last. */
  buttons: AlertButton[]
  /** Back, Escape or a press outside closes it and calls `onDismiss`. Otherwise only a button does. */
  cancelable?: boolean
  onDismiss?: () => void
}

export interface ChoiceRequest {
  title?: string
  options: AlertButton[]
  cancelText: string
}

export interface Alerts {
  /** One that comes while the app is locked waits for the code. */
  show(alert: AlertRequest): void
  /** A sheet of options, with a last one that cancels. */
  choose(choice: ChoiceRequest): void
  /** Cancels what is open and can be cancelled. A phone only lets us close the sheet of iOS. */
  dismissAll(): void
}

// Android has no such sheet, and its alert holds three buttons: a longer list goes on behind the third.
function chooseInAlert({ title = '', options, cancelText }: ChoiceRequest) {
  const more = { text: '…', onPress: () => chooseInAlert({ title, options: options.slice(2), cancelText }) }
  const buttons =
    options.length > 3 ? [...options.slice(0, 2), more] : [{ text: cancelText }, ...options].slice(-3)
  alerts.show({ title, buttons, cancelable: true })
}

const answering = ({ onPress, ...button }: AlertButton) => ({
  ...button,
  onPress: onPress && (() => speakNow(onPress)),
})

let isSheetOpen = false

function chooseInSheet({ title, options, cancelText }: ChoiceRequest) {
  isSheetOpen = true
  ActionSheetIOS.showActionSheetWithOptions(
    {
      title,
      options: [...options.map(({ text }) => text), cancelText],
      cancelButtonIndex: options.length,
      destructiveButtonIndex: options.flatMap(({ style }, index) => (style === 'destructive' ? [index] : [])),
    },
    (index) => {
      isSheetOpen = false
      speakNow(() => options[index]?.onPress?.())
    },
  )
}

export const alerts: Alerts = {
  show: ({ title, message, buttons, cancelable = false, onDismiss }) =>
    lockGate.whenOpen(() => Alert.alert(title, message, buttons.map(answering), { cancelable, onDismiss })),
  choose: Platform.OS === 'ios' ? chooseInSheet : chooseInAlert,
  dismissAll() {
    if (isSheetOpen) ActionSheetIOS.dismissActionSheet()
    isSheetOpen = false
  },
}
