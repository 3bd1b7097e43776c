import { Logger } from '@/foundation/logger'
import type { FrT } from '../../typed'

/** The server words these in French. One that we have no text for is shown as it came. */
const localized =
  (kind: 'specialityTag' | 'reviewTrait', toKey = (key: string) => key) =>
  (title: string, t: FrT, logsWhenMissing = false) => {
    const key = toKey(title.toLowerCase().replaceAll(' ', '_'))
    const text = t.fromServer(`app:healthProfessional.${kind}.${key}`)
    if (text === undefined && logsWhenMissing)
      Logger.error(`A label of the server has no healthProfessional.${kind} text`)
    return text ?? title
  }

export const getLocalizedSpecialityLabel = localized('specialityTag', (key) => key.replace(/[:/]/g, '-'))
export const getLocalizedReviewTrait = localized('reviewTrait')
