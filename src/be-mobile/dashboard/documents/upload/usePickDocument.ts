import { onSignOut } from '@/foundation/signOut'
import { useBeNavigation } from '../../../typed'
import type { LocalFile } from './documentState'

type OnConfirmed = (localFile: LocalFile) => void

/** Whoever opened the picker last. Only one is open at a time, and a route takes no function. */
let waiting: OnConfirmed | undefined
onSignOut(() => (waiting = undefined))

/** Opens the picker. `onConfirmed` gets one file that can be sent, or isn't called when the member goes back. */
export function usePickDocument() {
  const navigation = useBeNavigation()
  return (title: string, onConfirmed: OnConfirmed) => {
    waiting = onConfirmed
    navigation.navigate('DocumentUploadPicker', { titleOverride: title, previousPages: [] })
  }
}

export function handBack(localFile: LocalFile) {
  waiting?.(localFile)
  waiting = undefined
}
