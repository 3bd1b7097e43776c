import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'
import type { Compared } from './comparison/comparisonPage'
import type { OptionToPay } from './steps'
import { toOptionNumber } from './toOptionNumber'

type ChosenOption = { selectedOptionNumber?: number } | undefined

interface Routes {
  SubscribeOption: undefined
  /** It shows all options, whichever is chosen. */
  SubscribeOptionIntroduction: ChosenOption
  /** An option that the member can't have leads to the introduction. */
  SubscribeOptionSummary: ChosenOption
  SubscribeOptionIban: OptionToPay
  SubscribeOptionSign: OptionToPay
  SubscribeOptionWaitingHellosign: OptionToPay
  SubscribeOptionCompareCoverage: Compared
}

const step = (load: LoadScreen) => ({ load, in: 'SubscribeOption' })

/** Options raise the cover, and are paid by the member alone. */
export const options: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    SubscribeOption: { load: () => import('../../signing/SepaNavigator'), rooted: true },
    SubscribeOptionIntroduction: step(() => import('./IntroductionScreen')),
    SubscribeOptionSummary: step(() => import('./summary/SummaryScreen')),
    SubscribeOptionIban: step(() => import('./mandate/IbanScreen')),
    SubscribeOptionSign: step(() => import('./mandate/SignScreen')),
    SubscribeOptionWaitingHellosign: step(() => import('./mandate/WaitingScreen')),
    SubscribeOptionCompareCoverage: {
      load: () => import('./comparison/CompareCoverageScreen'),
      as: 'modal',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('optionIntroductionLink', '/option', { name: 'SubscribeOptionIntroduction' }),
    memberLink('optionOnboardingLink', '/option/subscribe', ({ query }) => ({
      name: 'SubscribeOptionSummary',
      params: { selectedOptionNumber: toOptionNumber(query.get('selectedOptionNumber')) },
    })),
  ],
}
