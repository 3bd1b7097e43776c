import { Logger } from '@/foundation/logger'
import type { FrT } from '../../typed'

type Kind = 'specialityTag' | 'reviewTrait'

const toKey = (title: string) => title.toLowerCase().replaceAll(' ', '_').replace(/[:/]/g, '-')

/** Nothing for a title that we have no text for, which a link may have made up. */
export const findLabel = (kind: Kind, title: string, t: FrT) =>
  t.fromServer(`app:healthProfessional.${kind}.${toKey(title)}`)

/** The server words these in French. One that we have no text for is shown as it came. */
const localized =
  (kind: Kind) =>
  (title: string, t: FrT, logsWhenMissing = false) => {
    const text = findLabel(kind, title, t)
    if (text === undefined && logsWhenMissing)
      Logger.error(`A label of the server has no healthProfessional.${kind} text`, {
        key: toKey(title),
        title,
      })
    return text ?? title
  }

export const getLocalizedSpecialityLabel = localized('specialityTag')
export const getLocalizedReviewTrait = localized('reviewTrait')
