import { useState } from 'react'
import {
  useAdminSelfInsureMutation,
  type CompanyPopulation,
} from '@/api-sdk/fr/company/administratorSelfInsurance'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { links } from '@/platform/links'
import { useFrConfig } from '../../config'
import { useFrNavigation } from '../../typed'

/** The administrator is insured by one of their companies, or goes on as an individual on our website. */
export function useCoverageChoice() {
  const navigation = useFrNavigation()
  const { WEB_HOST } = useFrConfig()
  const { mutateAsync: insure } = useAdminSelfInsureMutation()
  const { guard, isSending, failure } = useSendGuard()
  const [choice, setChoice] = useState<'employee' | 'individual'>()

  const choose = (chosen: typeof choice, act: () => Promise<unknown>) =>
    guard(async () => {
      setChoice(chosen)
      try {
        return await act()
      } catch (error) {
        Logger.error('The choice of a cover failed', { error })
        throw error
      }
    })

  const handleEmployeeOnboarding = (companyId: number, population?: CompanyPopulation) =>
    choose('employee', async () => {
      const { professionalCategory, ccnCode } = population ?? {}
      await insure({ companyId, companyContract: true, professionalCategory, ccnCode })
      navigation.navigate('EmployeeOnboarding')
      return DONE
    })

  const handleIndividualOnboarding = () =>
    choose('individual', async () => {
      await insure({ companyContract: false })
      const isOpen = await links.openInBrowser(`${WEB_HOST}/fr-fr/assurance-sante/tns`)
      if (!isOpen) throw new Error('The website did not open')
    })

  /** How the choice of this kind stands. */
  const stateOf = (kind: typeof choice) => ({
    isSending: isSending && choice === kind,
    failure: choice === kind ? failure : undefined,
  })

  return {
    handleEmployeeOnboarding,
    handleIndividualOnboarding,
    employee: stateOf('employee'),
    individual: stateOf('individual'),
  }
}
