import type { ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useEyewearUserEligibilityQuery, type EyewearUserEligibility } from '@/api-sdk/fr/eyewear'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { isMember } from '../../../../policy/isMember'
import { isInsuredElsewhereFirst } from '../../../../policy/otherInsurer'
import { useHasCoverEnded } from '../../../../policy/useMyCoverPeriod'
import { useFrNavigation, useT, type FrTextKey } from '../../../../typed'
import { useOpticalNetwork } from '../../../care-finder/useOpticalNetwork'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { useTracked } from '../../useTracked'

interface Explanation {
  title?: FrTextKey
  text: FrTextKey
}

/** The statements belong with whoever pays first: nobody may be led to bring them here. */
const otherInsurerFirst: Explanation = { text: 'eyewear:eligibility.otherInsurerFirstText' }

const atPartners: Explanation = { text: 'eyewear:eligibility.bifocalsAtPartners' }

const explanations: Partial<Record<string, Explanation>> = {
  bifocals: { text: 'eyewear:eligibility.bifocalsNotSupported' },
  medical_condition: {
    title: 'eyewear:eligibility.correctionNotSupportedTitle',
    text: 'eyewear:eligibility.correctionNotSupportedText',
  },
  teletransmission_inactive: {
    title: 'eyewear:eligibility.teletransmissionInactiveTitle',
    text: 'eyewear:eligibility.teletransmissionInactiveText',
  },
  enrollment_pending: {
    title: 'eyewear:eligibility.enrollmentPendingTitle',
    text: 'eyewear:eligibility.enrollmentPendingText',
  },
}

function explanationOf(
  { problem, forfaitRenewalDate }: Pick<EyewearUserEligibility, 'problem' | 'forfaitRenewalDate'>,
  hasCoverEnded: boolean,
  hasPartners: boolean,
): Explanation {
  if (problem === 'bifocals' && hasPartners) return atPartners
  if (problem === 'forfait_already_used')
    return {
      title: 'eyewear:eligibility.forfaitUsedTitle',
      text: forfaitRenewalDate
        ? 'eyewear:eligibility.forfaitUsedTextWithRenewalDate'
        : 'eyewear:eligibility.forfaitUsedText',
    }
  return (
    explanations[problem ?? ''] ?? {
      text: hasCoverEnded ? 'eyewear:eligibility.coverEndedText' : 'eyewear:eligibility.notEligibleText',
    }
  )
}

/** Why the member can’t order glasses, with the way out. Nothing while they can, or nobody knows yet. */
export function useEligibilityProblem(): { title?: string; text: ReactNode } | undefined {
  const t = useT()
  const eligibility = useEyewearUserEligibilityQuery().data
  const userId = useCurrentUserId()
  const own = useBeneficiariesQuery(userId).data?.find((person) => isMember(person, userId))
  const links = useWaysOut(own)
  const hasCoverEnded = useHasCoverEnded()
  const { isOpticalNetworkEnabled } = useOpticalNetwork()
  if (!eligibility || eligibility.canSubmitOrder) return undefined

  const paysSecond =
    eligibility.problem === 'teletransmission_inactive' && own && isInsuredElsewhereFirst(own)
  const { title, text } = paysSecond
    ? otherInsurerFirst
    : explanationOf(eligibility, hasCoverEnded, isOpticalNetworkEnabled)
  return {
    title: title && t(title),
    text: t.rich(text, links, { renewalDate: eligibility.forfaitRenewalDate }),
  }
}

/** By the tag that stands for each in the texts. */
function useWaysOut(own: Beneficiary | undefined) {
  const t = useT()
  const navigation = useFrNavigation()
  const contactUs = useContactUs()
  const tracked = useTracked()
  const link = (...press: Parameters<typeof tracked>) => <InlineLink onPress={tracked(...press)} />
  return {
    Contact: link('contact_care', () =>
      contactUs({
        initialMessage: t('eyewear:eligibility.careInitialMessage'),
        page: 'eyewear_eligibility_info',
      }),
    ),
    CoverEnded: link('show_cover_ended_help', () => navigation.navigate('PolicyEndedHelp')),
    OpticalNetwork: link('view_optical_network', () => navigation.navigate('EyewearOpticalNetwork')),
    SightHasChanged: link('glasses_renewal_request', () => navigation.navigate('SightHasChanged')),
    SupportedCorrections: link('show_supported_corrections', () =>
      navigation.navigate('KivoShopHelp', { slug: 'eyewear-lenses' }),
    ),
    // Both pages are about a person. Until we know the member's own record, their words stand there without a link.
    ...(own && {
      RemainingUsages: link('show_remaining_usages', () =>
        navigation.navigate('RemainingUsages', { beneficiary: own }),
      ),
      UploadAttestation: link(
        'upload_ss_attestation_of_rights',
        () => navigation.navigate('SSAttestationUpload', { beneficiary: own }),
        { content: 'navigate_to_upload_flow' },
      ),
    }),
  }
}
