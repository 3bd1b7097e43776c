import { Text } from '@/design-system'
import { useT } from '../../../../typed'

interface Props {
  blueFilterSelected?: boolean | null
  clipOnSelected?: boolean | null
  /** In millimetres. */
  pupillaryDistance?: number | null
}

/** What was chosen beside the frame, a line each. */
export function OptionsSummary({ blueFilterSelected, clipOnSelected, pupillaryDistance }: Props) {
  const t = useT()
  const lines = [
    blueFilterSelected && t('eyewear:checkout.summary.blueFilter'),
    clipOnSelected && t('eyewear:checkout.summary.clipOn'),
    pupillaryDistance && t('eyewear:checkout.summary.pupillaryDistance', { distance: pupillaryDistance }),
  ].filter(Boolean)
  if (!lines.length) return null
  return (
    <Text size="size14" color="grey700">
      {lines.join('\n')}
    </Text>
  )
}
