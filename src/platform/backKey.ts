import { BackHandler } from 'react-native'

/** Android's back key, and a browser's Back. An open modal or alert takes it before anybody here is asked. */
export interface BackKey {
  /** Keeps the key from the navigation and from earlier takers, until the function that it returns is called. */
  take(onPress: () => void): () => void
  /** Gives the navigation the presses that nobody takes. When `goBack` answers false, the app is left. */
  connect(goBack: () => boolean): () => void
}

export const backKey: BackKey = {
  take(onPress) {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress()
      return true
    })
    return () => listener.remove()
  },

  connect: () => () => {}, // on a phone the navigation listens by itself
}
