/*
 * Declares the family screens, their parameters, their texts and the link that opens the flow for
 * adding a person. Screens and texts sit behind import(), so each is loaded only when asked for.
 * The steps for adding are nested in the AddDependent navigator, while the other screens stand
 * beside it.
 */
import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { FamilyNews } from '@/shared/common-mobile/family/adding/feature'
import { memberLink } from '../../links/memberLink'
import type { Slot } from './flexben/entries'

// The answers are in the flow's context.
export interface AddDependentSteps {
  AddDependentHome: undefined
  /**
   * Takes a kind of cover, not one particular entry, since several entries may be of the same
   * kind.
   */
  AddFlexbenDependentHome: Slot
  AddDependentConditions: undefined
  AddDependentOptions: undefined
  AddDependentGender: undefined
  AddDependentName: undefined
  AddDependentBirthDate: undefined
  AddDependentConfirmation: undefined
}

/**
 * The steps count as routes too, so that other screens and the link can open one directly.
 */
interface Routes extends AddDependentSteps {
  AddDependent: undefined
  /** Hands its parameters on to the profile. */
  DependentInvite: FamilyNews | undefined
  DependentCoverageLinkingOverview: undefined
  PendingCoverageLinkingNotice: undefined
  PremiumIncreaseNotice: { dependentUserIds: Id[] }
  ConfirmDependentRemoval: { dependentUserId: Id }
}

/**
 * The name must stay equal to the key of the navigator's route below.
 */
const step = (load: LoadScreen) => ({ load, in: 'AddDependent' })
/**
 * Turns off the swipe back. The screens block the other ways back themselves, with
 * usePreventNavigatingBack.
 */
const held = (load: LoadScreen) => ({ load, options: { gestureEnabled: false } })

export const family: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    AddDependent: () => import('./add/AddDependentNavigator'),
    AddDependentHome: step(() => import('./add/HomeScreen')),
    AddFlexbenDependentHome: step(() => import('./add/FlexbenHomeScreen')),
    AddDependentConditions: step(() => import('./add/ConditionsScreen')),
    AddDependentOptions: step(() => import('./add/OptionsScreen')),
    AddDependentGender: step(() => import('./add/GenderScreen')),
    AddDependentName: step(() => import('./add/NameScreen')),
    AddDependentBirthDate: step(() => import('./add/BirthDateScreen')),
    AddDependentConfirmation: step(() => import('./add/ConfirmationScreen')),
    DependentInvite: () => import('./DependentInviteScreen'),
    DependentCoverageLinkingOverview: held(() => import('./flexben/OverviewScreen')),
    PendingCoverageLinkingNotice: held(() => import('./flexben/PendingNoticeScreen')),
    PremiumIncreaseNotice: () => import('./child-of-25/PremiumIncreaseNoticeScreen'),
    ConfirmDependentRemoval: {
      load: () => import('./child-of-25/ConfirmDependentRemovalScreen'),
      // React Navigation tells screens of one route apart by this string, so each person gets a
      // removal screen of their own.
      getId: ({ dependentUserId }) => String(dependentUserId),
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [memberLink('newDependentLink', '/add-dependent', { name: 'AddDependentHome' })],
}
