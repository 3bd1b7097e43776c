import {
  contractVersionedDocPath,
  versionedDocLinkFromPrevoyanceContract,
} from '@/api-sdk/fr/insurance/contractDocumentLinks'
import {
  useEligibleHealthContractQuery,
  useUserPrevoyanceContractInCompanyQuery,
} from '@/api-sdk/fr/insurance/contracts'
import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { A } from '@/design-system'
import { NumberedItem } from '@/features/onboarding/NumberedItem'
import { OnboardingTerms } from '@/features/onboarding/OnboardingTerms'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useFrConfig } from '../../../config'
import { useOpen, useT } from '../../../typed'
import { noteAgreedTerms } from '../agreedTerms'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { useSavedStep } from '../useSavedStep'
import { WithJob, type Job } from './WithJob'

const TEXTS = 'onboarding:employeeOnboardingTermsScreen'

export default function EmployeeOnboardingTerms() {
  return <WithJob>{(job) => <Terms {...job} />}</WithJob>
}

function Terms({ employmentId, contractId, companyId, isUnpaidLeave }: Job) {
  const t = useT()
  const open = useOpen()
  const { WEB_HOST } = useFrConfig()
  const { terms } = useSitePages()
  const { user } = useResumeState()
  const { answer, ...step } = useSavedStep()
  const { mutateAsync: updateUser } = useUpdateUserMutation()
  const contract = useEligibleHealthContractQuery(contractId)
  const prevoyance = useUserPrevoyanceContractInCompanyQuery(user.id, companyId, undefined)
  if (!contract.data || prevoyance.data === undefined) return <PendingPage queries={[contract, prevoyance]} />

  const linkTo = (fileUri: string | null, title: string) => (
    <A
      onPress={
        fileUri ? open('DocumentPreview', { fileUri, documentType: 'application/pdf', title }) : undefined
      }
    />
  )
  const health = (name: 'notice' | 'coverage_table' | 'due') =>
    linkTo(contractVersionedDocPath(name, contract.data), t(`${TEXTS}.documents.${name}`))
  const prevoyanceNotice = versionedDocLinkFromPrevoyanceContract(
    WEB_HOST,
    'prevoyance_notice',
    prevoyance.data,
  )

  const agree = () =>
    answer(async () => {
      await updateUser({ userId: user.id, data: { viewedTermsAt: new Date().toISOString() } })
      noteAgreedTerms({ employmentId })
      return { name: isUnpaidLeave ? 'EmployeeOnboardingBillingIban' : 'EmployeeOnboardingReimbursement' }
    })

  return (
    <OnboardingTerms
      {...step}
      components={{
        healthNoticeLink: health('notice'),
        coverageTableLink: health('coverage_table'),
        healthDueLink: health('due'),
        termsLink: <A href={terms} />,
      }}
      navRightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
      onSubmit={agree}
    >
      <NumberedItem
        number={4}
        title={t.rich(`${TEXTS}.commitment.title`, {
          commitmentLink: <A onPress={open('TwelveMonthCommitmentInfoModal')} />,
        })}
        subtitle={t(`${TEXTS}.commitment.subtitle`)}
      />
      {prevoyanceNotice && (
        <NumberedItem
          number={5}
          title={t.rich(`${TEXTS}.prevoyance.title`, {
            noticeLink: linkTo(prevoyanceNotice, t(`${TEXTS}.documents.prevoyance`)),
          })}
          subtitle={t(`${TEXTS}.prevoyance.subtitle`)}
        />
      )}
    </OnboardingTerms>
  )
}
