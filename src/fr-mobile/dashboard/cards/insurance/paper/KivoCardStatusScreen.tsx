import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useLatestTpCardQuery } from '@/api-sdk/fr/insurance/tpCard'
import { useAddressQuery, useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Button, HStack, Tag, Text, VStack } from '@/design-system'
import { LabeledValueBox } from '@/shared/common-mobile/screens/LabeledValueBox'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { isMember } from '../../../../policy/isMember'
import { hasAccessToTpCard } from '../../../../policy/policyRules'
import { useOpen, useT, type FrScreen } from '../../../../typed'
import { KivoCardOptOut } from './KivoCardOptOut'
import { getTpCardAddressToDisplay, getTpCardShipmentDate, getTpCardStatusParams } from './tpCardStatus'

const TAG_COLORS = {
  positive: 'positive',
  positive700: 'positive',
  pink700: 'pink',
  warning: 'warning',
} as const

export default function KivoCardStatusScreen({ route }: FrScreen<'KivoCardStatus'>) {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUser().id
  const queries = [
    useInsuranceProfileQuery(userId),
    useLatestTpCardQuery(userId),
    useAddressQuery(userId),
    useBeneficiariesQuery(userId),
  ] as const
  if (queries.some(({ data }) => data === undefined)) return <PendingPage queries={[...queries]} />

  const [{ data: profile }, { data: card }, { data: address }, { data: family }] = queries
  // Whoever wants no paper card isn't sent next year's.
  const isInRenewalPeriod = !!route.params?.isInRenewalPeriod && !profile?.hasOptedOutPhysicalTpCardOn
  const status = getTpCardStatusParams(card?.status, isInRenewalPeriod, t)
  const date = card && !isInRenewalPeriod ? getTpCardShipmentDate(card, t) : ''
  // The member may have moved since a card left, and nobody notes where it went.
  const hasLeft = !!card?.shippedAt && !isInRenewalPeriod && card.status !== 'resent_to_company'
  const policy = profile?.currentPolicy
  const hasAccess = hasAccessToTpCard(
    policy,
    family?.find((person) => isMember(person, userId)),
  )
  const isWanted = hasAccess && profile?.hasOptedOutPhysicalTpCardOn === null

  return (
    <StepPage title={t('app:kivoCardStatusScreen.title')}>
      <VStack gap="$px16">
        {!card && !status && (
          <Text>{t(`app:kivoCardStatusScreen.${isWanted ? 'noCardYet' : 'noCard'}`)}</Text>
        )}
        {status && (
          <HStack>
            <Tag color={TAG_COLORS[status.tagColor]}>{status.tagLabel}</Tag>
          </HStack>
        )}
        {/* Without a day, "Envoyée" would be said of a card that never left. */}
        {status && (isInRenewalPeriod || !!date) && (
          <Text weight="medium">{`${status.deliveryLabel} ${date}`.trim()}</Text>
        )}
        {card && address && (
          <LabeledValueBox
            label={t(`app:kivoCardStatusScreen.${hasLeft ? 'addressNow' : 'address'}`)}
            value={getTpCardAddressToDisplay(
              card.status,
              policy?.companyDisplayName ?? '',
              address,
              isInRenewalPeriod,
              t,
            )}
          />
        )}
        {card && hasAccess && (
          <Button
            variant="secondary"
            onPress={address ? open('RequestNewKivoCard') : open('UpdateAddress', { userId })}
          >
            {t('app:requestNewKivoCardScreen.title')}
          </Button>
        )}
        {profile && hasAccess && <KivoCardOptOut profile={{ ...profile, latestTpCard: card }} />}
      </VStack>
    </StepPage>
  )
}
