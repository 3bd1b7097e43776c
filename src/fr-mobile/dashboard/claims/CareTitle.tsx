import { BaseText } from '@/design-system'
import { SEPARATOR } from './careEventStatus'

/** The name of a care, then a day or a first name in grey. */
export function CareTitle({ title, aside }: { title: string; aside?: string | null }) {
  return (
    <>
      {title}
      {aside ? <BaseText color="grey700">{SEPARATOR + aside}</BaseText> : null}
    </>
  )
}
