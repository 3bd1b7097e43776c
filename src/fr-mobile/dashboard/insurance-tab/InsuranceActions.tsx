import type { ReactNode } from 'react'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { Box, Card, ListItem, ServiceButton } from '@/design-system'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { getEffectiveNumber } from '../../identity/family'
import { isMember } from '../../policy/isMember'
import { hasAccessToTpCard } from '../../policy/policyRules'
import { useNewCover } from '../../policy/useNewCover'
import { useContactUs } from '../help/support-chat/useContactUs'
import { useT, type Open } from '../../typed'
import { useIsKivoPayEnabled } from './paymentCard'

const tile = { sx: { flex: 1 }, titleSize: 'size14' } as const
const upright = {
  ...tile,
  direction: 'column',
  alignment: 'middle-center',
  centerText: true,
  paddingHorizontal: 8,
  paddingVertical: 10,
} as const

/** Half the width of a small phone leaves a word just enough room. */
const flat = { ...tile, paddingHorizontal: 8 } as const

const Row = ({ children }: { children: ReactNode }) => (
  <Box sx={{ flexDirection: 'row', gap: '$px8' }}>{children}</Box>
)

/**
 * The tiles or, since none of them works without a number, the prompt for it. A temporary one will do: whoever has no other
 * sends every statement from here. So will a parent's, for a teenager who is covered under it.
 */
export function InsuranceActions({ open }: { open: Open }) {
  const t = useT()
  const userId = useCurrentUserId()
  const { data: profile, isLoading } = useInsuranceProfileQuery(userId)
  const me = useBeneficiariesQuery(userId).data?.find((one) => isMember(one, userId))
  const hasPaymentCard = useIsKivoPayEnabled()
  const newCover = useNewCover()
  if (isLoading) return <LoadingTiles />
  // A failed request says nothing of the number. The list of claims offers the retry.
  if (profile === undefined) return null
  const parentsNumber = me ? getEffectiveNumber(me) : profile?.referentSsns?.length
  if (!profile || !(profile.ssn || profile.ntt || parentsNumber))
    return <InsuranceProfileWithoutSSN insuranceProfileId={profile?.id} open={open} />

  return (
    <>
      <Row>
        <ServiceButton
          {...upright}
          title={t(hasPaymentCard ? 'app:insuranceActions.tpCard' : 'app:insuranceActions.kivoCard')}
          icon="Cards"
          iconGradient="yellow-to-orange"
          disabled={!hasAccessToTpCard(profile.currentPolicy, me) && !newCover}
          onPress={open('KivoCard', undefined, { button: 'tp_card' })}
        />
        <ServiceButton
          {...upright}
          title={t('app:insuranceActions.hospital')}
          icon="DoctorBag"
          iconGradient="orange-to-pink"
          onPress={open('HospitalTypeOfVisitDialog', undefined, { button: 'hospital_pec' })}
        />
        <ServiceButton
          {...upright}
          title={t('app:insuranceActions.coverageTable.title')}
          icon="HeartCheck"
          iconGradient="purple-to-pink"
          onPress={open('Coverage', undefined, { button: 'guaranties_actions' })}
        />
      </Row>
      <Row>
        <ServiceButton
          {...flat}
          title={t('app:insuranceActions.quote.title')}
          icon="Document"
          iconGradient="green-to-blue"
          onPress={open('QuoteDocuments', undefined, { button: 'quote' })}
        />
        <ServiceButton
          {...flat}
          title={t('app:insuranceActions.postCare')}
          icon="Piggy"
          iconGradient="pink-to-blue"
          onPress={open('PostCareActionsV2', undefined, { button: 'post_care_actions' })}
        />
      </Row>
    </>
  )
}

function LoadingTiles() {
  const tiles = (count: number, flexDirection: 'row' | 'column', height: number) =>
    Array.from({ length: count }, (_, index) => (
      <Card key={index} sx={{ flex: 1, height }}>
        <Box
          sx={{
            flex: 1,
            flexDirection,
            alignItems: 'center',
            justifyContent: flexDirection === 'row' ? 'flex-start' : 'center',
            gap: '$px8',
          }}
        >
          <Bone width={32} height={32} />
          <Bone width={72} />
        </Box>
      </Card>
    ))
  return (
    <>
      <Row>{tiles(3, 'column', 100)}</Row>
      <Row>{tiles(2, 'row', 72)}</Row>
    </>
  )
}

function InsuranceProfileWithoutSSN({ insuranceProfileId, open }: { insuranceProfileId?: Id; open: Open }) {
  const t = useT()
  const contactUs = useContactUs()
  const gender = useCurrentUserQuery().data?.guessGender
  const navigateTo = ['UpdateBeneficiaryProfile', 'UpdateSsn']
  const onPress = insuranceProfileId
    ? open('BeneficiaryProfile', { insuranceProfileId, navigateTo }, { link: 'update_ssn' })
    : undefined
  return (
    <Card paddingVertical={4}>
      <ListItem
        title={t('app:insuranceProfileWithoutSSNScreen.list.listItem.first.title')}
        subtitle={t('app:insuranceProfileWithoutSSNScreen.list.listItem.first.subtitle', { context: gender })}
        subtitle2={onPress ? undefined : t('app:insuranceProfileWithoutSSNScreen.contactUs')}
        decorProps={{ type: 'emojicon', visual: 'EmojiconSecu', size: 'size40' }}
        hideCaret
        onPress={onPress ?? (() => contactUs())}
      />
    </Card>
  )
}
