import { Box, ListItem } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { personRow } from '../personRow'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { afterPerson } from '../steps'
import { useCareFacts } from '../useCareFacts'
import { MissingPerson } from './MissingPerson'

export default function SelectBeneficiaryScreen({
  navigation,
  route,
}: FrScreen<'SelectBeneficiaryUploadFlow'>) {
  const t = useT()
  const facts = useCareFacts()
  const { request, update } = usePostCareActionsV2Context()

  function choose(selectedBeneficiaryId: number) {
    update({ selectedBeneficiaryId })
    const next = afterPerson({ ...request, selectedBeneficiaryId }, facts, route.params?.isChange)
    if (next === 'DocumentCheck') navigation.navigate(next, route.params)
    else navigation.navigate(next)
  }

  return (
    <StepPage title={t('frShared:postCareActionsScreenV2.beneficiary.title')}>
      <Box>
        {facts.household.map((person) => (
          <ListItem
            key={person.insuranceProfileId}
            {...personRow(person, t)}
            title={person.firstName}
            hideCaret
            onPress={() => choose(person.insuranceProfileId)}
          />
        ))}
      </Box>
      <MissingPerson />
    </StepPage>
  )
}
