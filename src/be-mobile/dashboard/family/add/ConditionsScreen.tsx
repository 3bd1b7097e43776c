import { useContractInfoQuery, useFlexbenStatusQuery } from '@/api-sdk/be/cover'
import type { BeContractInfo } from '@/api-sdk/be/records/contract'
import { Heading, ListItem, Paragraph } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { formatParticipation } from '../participation'
import { showsShares } from './steps'

const TEXTS = 'app:profile.addDependent.conditions'

export default function ConditionsScreen() {
  const t = useT()
  const contract = useContractInfoQuery({})
  const flexben = useFlexbenStatusQuery()
  if (!contract.data || flexben.isLoading) return <PendingPage queries={[contract]} />
  return (
    <StepPage title={t(`${TEXTS}.title`)}>
      <ListItem
        decorProps={{ type: 'emoji', visual: '🥰' }}
        title={t(`${TEXTS}.partnerHeading`)}
        subtitle={t(`${TEXTS}.partnerText`)}
      />
      <ListItem
        decorProps={{ type: 'emoji', visual: '🐣' }}
        title={t(`${TEXTS}.childHeading`)}
        subtitle={t(`${TEXTS}.childText`)}
      />
      {/* Whoever says for whom a chosen cover is isn't told a day. */}
      {!flexben.data?.flexbenChoiceLinkingNeeded && (
        <Paragraph size="size16">
          {t(showsShares(flexben.data) ? `${TEXTS}.paragraph1` : `${TEXTS}.paragraph1WithoutShares`)}
        </Paragraph>
      )}
      {showsShares(flexben.data) && <Participation contract={contract.data} />}
    </StepPage>
  )
}

function Participation({ contract }: { contract: BeContractInfo }) {
  const t = useT()
  const { companyName } = contract
  return (
    <>
      <Heading variant="xs" aria-level={2} marginBottom={0}>
        {t(`${TEXTS}.heading2`)}
      </Heading>
      {companyName ? (
        <>
          <Paragraph size="size16">
            {t(`${TEXTS}.paragraph2`, {
              companyName,
              dependentParticipation: formatParticipation(contract.partnerParticipation, contract),
              childParticipation: formatParticipation(contract.childParticipation, contract),
            })}
          </Paragraph>
          <Paragraph size="size16">{t(`${TEXTS}.paragraph3`)}</Paragraph>
        </>
      ) : (
        <Paragraph size="size16">{t(`${TEXTS}.paragraphIndividuals`)}</Paragraph>
      )}
    </>
  )
}
