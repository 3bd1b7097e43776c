import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import type { FrScreen } from '../../../typed'
import { getChoice } from '../choices'
import { useFlowTitle } from '../useFlowTitle'
import { useOptionOffer } from '../useOptionOffer'
import { HeldOption } from './HeldOption'
import { NewOption } from './NewOption'

export default function SubscribeOptionSummary({ navigation, route }: FrScreen<'SubscribeOptionSummary'>) {
  const optionNumber = route.params?.selectedOptionNumber ?? 0
  const { offer, queries } = useOptionOffer()
  const household = useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId())
  const choice = offer && getChoice(offer, optionNumber)
  const title = useFlowTitle(choice === 'held' ? undefined : optionNumber)

  const isUnknown = offer !== undefined && !choice
  useEffect(() => {
    if (isUnknown && navigation.isFocused()) navigation.navigate('SubscribeOptionIntroduction')
  }, [isUnknown, navigation])

  if (!offer || !choice || !household.data)
    return <PendingPage queries={[...queries, household]} title={title} />
  const summary = { navTitle: title, offer, household: household.data, optionNumber }
  return choice === 'held' ? (
    <HeldOption {...summary} />
  ) : (
    <NewOption {...summary} isUpgrade={choice === 'upgrade'} />
  )
}
