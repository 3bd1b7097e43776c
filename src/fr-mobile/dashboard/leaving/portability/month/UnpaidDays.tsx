import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../../typed'
import { useContactUs } from '../../../help/support-chat/useContactUs'

/**
 * Whoever was ill, on maternity leave, in a new job, retired or still waiting for the first benefit gets nothing from the
 * agency for those days, so no document can prove them.
 */
export function UnpaidDays() {
  const t = useT()
  const contactUs = useContactUs()
  const contactLink = <InlineLink onPress={() => contactUs({ page: 'ani_justification_item' })} />
  return (
    <Text color="grey800" sx={{ marginTop: '$px24' }}>
      {t.rich('app:monthlyAniJustificationItem.unpaidDays', { contactLink })}
    </Text>
  )
}
