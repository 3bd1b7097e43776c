import type { NamedFile } from '@/platform/files'
import { storage } from '@/foundation/storage'
import { useStoredString } from '@/foundation/stored'
import { useT } from '../../../../typed'
import { sendMessage } from '../conversation/actions'
import { ContactStep, INPUT_FROM_KEYBOARD_STORAGE_KEY, useContact } from '../conversation/contact'
import type { Services } from '../conversation/turn'
import { MobileTextField } from './MobileTextField'

/** What is being typed outlasts the screen. */
export function MessageForm({ services }: { services: Services }) {
  const t = useT()
  const step = useContact((state) => state.step)
  const isBusy = useContact((state) => state.isBusy)
  const [text = '', setText] = useStoredString(INPUT_FROM_KEYBOARD_STORAGE_KEY)

  function send(files: NamedFile[]) {
    // Not as it was drawn: a second press can come before the field is drawn empty.
    const message = storage.getString(INPUT_FROM_KEYBOARD_STORAGE_KEY)?.trim()
    if (!message) return
    setText(undefined)
    void sendMessage(services, message, files)
  }

  return (
    <MobileTextField
      placeholder={t(
        step === ContactStep.WriteUnsatisfiedMessage
          ? 'app:automatedAnswer.input.missing'
          : 'app:automatedAnswer.input.question',
      )}
      text={text}
      readOnly={isBusy}
      onTextChange={setText}
      onSend={send}
    />
  )
}
