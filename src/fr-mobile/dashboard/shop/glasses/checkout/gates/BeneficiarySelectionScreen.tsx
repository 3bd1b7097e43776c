import { isSameId, listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { type EyewearBeneficiaryEligibility } from '@/api-sdk/fr/glassesOrders'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { SelectOptionItem, Text } from '@/design-system'
import { formatStringList } from '@/foundation/strings'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { isInsuredElsewhereFirst } from '../../../../../policy/otherInsurer'
import { mayOrder } from '../../../../../shopping/glasses/wearers'
import { useRedirectToShop } from '../../../../../shopping/useRedirectToShop'
import { useCanOpenStore } from '../../../../../shopping/useStores'
import { useT, type FrScreen, type FrT } from '../../../../../typed'
import { SightHasChangedCTA } from '../../../../coverage/glasses/invitations'
import { CheckoutValues } from '../CheckoutValues'
import { useGlassesCheckout } from '../context'
import { firstOption, wearersOf } from '../steps'
import { useGlassesFamily } from '../../../../../shopping/glasses/useGlassesFamily'

const TEXTS = 'eyewear:checkout.beneficiary'

function reasonOf(
  { canSubmitOrder, problem, forfaitRenewalDate }: EyewearBeneficiaryEligibility,
  paysSecond: boolean,
  t: FrT,
) {
  if (canSubmitOrder) return undefined
  // Their link stays with whoever pays first: nobody may set about repairing it.
  if (paysSecond && problem === 'teletransmission_inactive') return t('frShared:teletransmission.surco.title')
  if (problem === 'forfait_already_used')
    return forfaitRenewalDate
      ? t(`${TEXTS}.forfaitUsedUntil`, { date: forfaitRenewalDate })
      : t(`${TEXTS}.forfaitUsed`)
  return t.fromServer(`${TEXTS}.problem.${problem}`) ?? t(`${TEXTS}.problem.other`)
}

export default function BeneficiarySelectionScreen({
  navigation,
}: FrScreen<'EyewearCheckoutBeneficiarySelection'>) {
  const t = useT()
  const family = useGlassesFamily()
  const { checkout, updateCheckout } = useGlassesCheckout()
  const { frame, forKid, grownUpIds, beneficiary } = checkout
  const household = listedSoFar(useBeneficiariesQuery(useCurrentUserId()).data)
  const paysSecond = ({ userId }: EyewearBeneficiaryEligibility) =>
    household.some((one) => isSameId(one.userId, userId) && isInsuredElsewhereFirst(one))

  const redirectToShop = useRedirectToShop()
  const canSeeKids = useCanOpenStore('kids')

  function choose(wearer: EyewearBeneficiaryEligibility) {
    updateCheckout(
      wearer.userId === beneficiary?.userId
        ? { beneficiary: wearer }
        : {
            beneficiary: wearer,
            // These were another person's.
            prescriptionId: undefined,
            prescriptionContent: undefined,
            prescriptionProblems: [],
            pupillaryDistance: undefined,
          },
    )
    navigation.navigate(firstOption(frame))
  }
  return (
    <WhenLoaded query={family}>
      {(known) => {
        const wearers = wearersOf(frame, forKid, known, grownUpIds)
        const children = frame.forKid ? [] : known.filter((person) => !wearers.includes(person))
        return (
          <StepPage
            navTitle={t('kivoShop:checkout.title')}
            title={t(`${TEXTS}.title`)}
            subtitle={t(`${TEXTS}.${known.some(mayOrder) ? 'allowance' : 'problem.other'}`)}
            header={<CheckoutValues />}
          >
            {wearers.map((wearer) => (
              // A disabled card would grey its reason too.
              <SelectOptionItem
                key={wearer.userId}
                title={wearer.firstName}
                titleColor={wearer.canSubmitOrder ? undefined : 'grey400'}
                subtitle={reasonOf(wearer, paysSecond(wearer), t)}
                hideCaret={!wearer.canSubmitOrder}
                onPress={wearer.canSubmitOrder ? () => choose(wearer) : undefined}
              />
            ))}
            {children.length > 0 && canSeeKids && (
              <Text color="grey700">
                {t.rich(
                  `${TEXTS}.forChildren`,
                  { link: <InlineLink onPress={() => redirectToShop({ storeType: 'kids' })} /> },
                  { names: formatStringList(children.map(({ firstName }) => firstName)) },
                )}
              </Text>
            )}
            {wearers.some(({ problem }) => problem === 'forfait_already_used') && <SightHasChangedCTA />}
          </StepPage>
        )
      }}
    </WhenLoaded>
  )
}
