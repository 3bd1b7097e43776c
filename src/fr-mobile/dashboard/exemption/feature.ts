import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

interface Routes {
  EmployeeExemption: undefined
  EmployeeExemptionSign: undefined
  EmployeeExemptionJustification: undefined
  EmployeeExemptionFinished: undefined
  InsuredAndExemptedEmployeeExemptionFinished: undefined
  FinishExemptingOnWeb: undefined
  EmployeeExemptionHelpInfoModal: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'EmployeeExemption' })
const texts = { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') }

/** An employee confirms and proves an exemption. */
export const exemption: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    // A swipe on a step belongs to the stack outside, and would uncover the gate.
    EmployeeExemption: {
      load: () => import('./EmployeeExemptionNavigator'),
      options: { gestureEnabled: false },
    },
    EmployeeExemptionSign: step(() => import('./EmployeeExemptionSignScreen')),
    EmployeeExemptionJustification: step(() => import('./EmployeeExemptionJustificationScreen')),
    EmployeeExemptionFinished: step(() => import('./EmployeeExemptionFinishedScreen')),
    InsuredAndExemptedEmployeeExemptionFinished: step(
      () => import('./InsuredAndExemptedEmployeeExemptionFinishedScreen'),
    ),
    FinishExemptingOnWeb: () => import('./FinishExemptingOnWebScreen'),
    // Whoever is invited to an exemption can read it before they have an account.
    EmployeeExemptionHelpInfoModal: {
      load: () => import('./EmployeeExemptionHelpInfoModalScreen'),
      as: 'modal',
      when: 'always',
      textsOf: [{ texts }],
    },
  },
  texts,
}
