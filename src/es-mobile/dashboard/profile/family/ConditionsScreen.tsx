import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { Heading, ListItem, Paragraph } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { useFamily } from '../useFamily'

const TEXTS = 'app:profile.addDependent.conditions'

export default function ConditionsScreen() {
  const t = useT()
  const contract = useContractInfoQuery()
  const { partner } = useFamily()
  if (!contract.data) return <PendingPage queries={[contract]} />

  const { companyName, dependentParticipation, childrenParticipation } = contract.data
  const shares = {
    companyName,
    dependentParticipation: dependentParticipation ?? 0,
    childParticipation: childrenParticipation ?? 0,
  }
  return (
    <StepPage title={t(`${TEXTS}.title`)}>
      <ListItem
        decorProps={{ type: 'emoji', visual: '🐣' }}
        title={t(`${TEXTS}.childHeading`)}
        subtitle={t(`${TEXTS}.childText`)}
      />
      {!partner && (
        <ListItem
          decorProps={{ type: 'emoji', visual: '🥰' }}
          title={t(`${TEXTS}.partnerHeading`)}
          subtitle={t(`${TEXTS}.partnerText`)}
        />
      )}
      <Heading variant="xs" aria-level={2} marginBottom={0} sx={{ marginTop: '$px12' }}>
        {t(`${TEXTS}.heading2`)}
      </Heading>
      {companyName ? (
        <>
          <Paragraph size="size16">{t.rich(`${TEXTS}.paragraph2`, {}, shares)}</Paragraph>
          <Paragraph size="size16">{t(`${TEXTS}.paragraph3`)}</Paragraph>
        </>
      ) : (
        <Paragraph size="size16">{t(`${TEXTS}.paragraphIndividuals`)}</Paragraph>
      )}
    </StepPage>
  )
}
