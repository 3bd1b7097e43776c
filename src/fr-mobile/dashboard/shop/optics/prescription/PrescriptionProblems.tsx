/*
 * Turns the problems found with a prescription into a list of alerts. The list is first narrowed
 * by problemsToShow, which needs to know whether the optical network is open to this member. A
 * correction that can't be made goes to the network's alert if it is; everything else gets a
 * title, an explanation and a link that leads on.
 */
import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import { A, Alert, BaseText, VStack } from '@/design-system'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useT } from '../../../../typed'
import { useOpticalNetwork } from '../../../care-finder/useOpticalNetwork'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import type { OpticianContext } from '../../../service-buttons/useOpenOpticianConversation'
import { useTracked } from '../../useTracked'
import { formatSphereValue } from './numbers'
import { OpticalNetworkAlert } from './OpticalNetworkAlert'
import { problemsToShow, unsupportedCorrection } from './problems'

const TEXTS = 'eyewear:checkout.prescription.problems'

interface Props {
  problems: readonly PrescriptionProblem[]
  /** The age, in years, beyond which a prescription is too old. */
  maxAge: number
  /** The store whose opticians answer. */
  context: OpticianContext
  /** Leads to the checker, for a member who knows that the paper is the right one. */
  onSkip(): void
}

/** What the opticians find wrong with a prescription, each with its way forward. */
export function PrescriptionProblems({ problems, context, ...props }: Props) {
  const { isOpticalNetworkEnabled: hasPartners } = useOpticalNetwork()
  // The problem's type is the React key, so the list that comes back from problemsToShow must not
  // hold the same type twice.
  return problemsToShow(problems, hasPartners).map((problem) =>
    hasPartners && unsupportedCorrection(problem) ? (
      <OpticalNetworkAlert key={problem.type} context={context} />
    ) : (
      <Alert key={problem.type} variant="negative" icon={null}>
        <Explanation {...props} problem={problem} context={context} />
      </Alert>
    ),
  )
}

/**
 * Keyed by what unsupportedCorrection returns. A new kind of correction needs its text here.
 */
const UNSUPPORTED = {
  sphere: `${TEXTS}.unsupportedCorrectionForSphereLabel`,
  cylinder: `${TEXTS}.unsupportedCorrectionForCylinderLabel`,
  addition: `${TEXTS}.unsupportedCorrectionForAdditionLabel`,
} as const

type ExplanationProps = Pick<Props, 'maxAge' | 'onSkip' | 'context'> & { problem: PrescriptionProblem }

function Explanation({ problem, maxAge, onSkip, context }: ExplanationProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const contactUs = useContactUs()
  const tracked = useTracked()
  // Gives t.rich the element for the link inside a translated sentence, and tracks the press under
  // the given name before it is acted on.
  const link = (name: string, onPress: () => void) => ({ link: <A onPress={tracked(name, onPress)} /> })
  // Built up front because three outcomes share it: an unsupported correction, a wrong beneficiary
  // and the default.
  const contactCare = t.rich(
    `${TEXTS}.contactCareAction`,
    link('contact_care', () =>
      contactUs({
        initialMessage: t(`${TEXTS}.careInitialMessage`),
        page: 'eyewear_prescription_check',
      }),
    ),
  )

  const correction = unsupportedCorrection(problem)
  // Comes before the switch, so a correction never falls through to the default text. It is
  // reached only without partners, since PrescriptionProblems otherwise shows OpticalNetworkAlert
  // instead.
  if (correction) {
    // A value of 0, or one that is no number, is falsy here and drops the sentence about the
    // member's correction. So -8.5 gives both sentences, and 0 gives the first alone.
    const value = Number(problem.value) && formatSphereValue(String(problem.value))
    const label = [t(UNSUPPORTED[correction]), value && t(`${TEXTS}.yourCorrectionIs`, { value })]
    return (
      <GenericPrescriptionProblem
        title={t(`${TEXTS}.unsupportedCorrectionTitle`)}
        label={label.filter(Boolean).join(' ')}
        action={contactCare}
      />
    )
  }
  switch (problem.type) {
    // Only the wording differs for contact lenses; the way forward is the same.
    case 'beneficiary':
      return (
        <GenericPrescriptionProblem
          title={t(`${TEXTS}.wrongBeneficiaryTitle`)}
          label={t(
            `${TEXTS}.${context === 'contactLenses' ? 'notYourLensesLabel' : 'wrongBeneficiaryLabel'}`,
          )}
          action={contactCare}
        />
      )
    // The one problem that the member may overrule: the link calls onSkip.
    case 'type':
      return (
        <GenericPrescriptionProblem
          title={t(`${TEXTS}.wrongPrescriptionTypeTitle`)}
          label={t(`${TEXTS}.wrongPrescriptionTypeLabel`)}
          action={t.rich(`${TEXTS}.skipProblemAction`, link('eyewear_skip_problem', onSkip))}
        />
      )
    // maxAge is the count in the title, so the translation can choose singular or plural.
    case 'date':
      return (
        <GenericPrescriptionProblem
          title={t(`${TEXTS}.prescriptionTooOldTitle`, { count: maxAge })}
          label={t(`${TEXTS}.prescriptionTooOldLabel`)}
          action={t.rich(
            `${TEXTS}.bookAppointmentAction`,
            link('eyewear_find_ophthalmologist', () => openAbove(navigation, 'KivoMap', { tag: 'Ophtalmo' })),
          )}
        />
      )
    // Catches the types not named above, so a problem the app has no text for still gets an
    // explanation and a contact.
    default:
      return (
        <GenericPrescriptionProblem
          title={t(`${TEXTS}.cannotProvideLensesTitle`)}
          label={t(`${TEXTS}.cannotProvideLensesLabel`)}
          action={contactCare}
        />
      )
  }
}

interface GenericProps {
  title: string
  label: string
  /** With a link in it. */
  action: ReturnType<ReturnType<typeof useT>['rich']>
}

const GenericPrescriptionProblem = ({ title, label, action }: GenericProps) => (
  <VStack gap="$px8">
    <BaseText size="size18" weight="medium">
      {title}
    </BaseText>
    <BaseText>{label}</BaseText>
    <BaseText>{action}</BaseText>
  </VStack>
)
