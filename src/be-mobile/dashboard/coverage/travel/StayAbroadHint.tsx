import { Text } from '@/design-system'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useBeNavigation, useT } from '../../../typed'

/** Stands where a stay is declared or claimed: for one abroad, the assistance helps at once and takes the bills. */
export function StayAbroadHint() {
  const t = useT()
  const navigation = useBeNavigation()
  const link = <InlineLink onPress={() => openAbove(navigation, 'TravelAssistanceScreen')} />
  return <Text color="grey700">{t.rich('app:travelAssistance.stayAbroad', { link })}</Text>
}
