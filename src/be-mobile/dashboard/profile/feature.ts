import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { FamilyNews } from '@/shared/common-mobile/family/adding/feature'

/** Somebody of the family. */
interface Person {
  userId: Id
}

interface Routes {
  Profile: FamilyNews | undefined
  UserPersonalInfo: Person
  UpdateFullName: Person
  UpdateEmail: Person
  UpdateAddress: Person
  UpdateIban: Person
  CardDetails: Person
  UserProfileAttestationSelector: Person
  UpgradeFamilyCoverage: undefined
  UpgradeFamilyCoverageSuccess: undefined
  PrivacySettings: undefined
  WhoCanSeeMyCaresScreen: undefined
  WhoseCaresCanISeeScreen: undefined
}

/** What was typed for one person must not be saved for another. */
const form = (load: LoadScreen) => ({ load, getId: ({ userId }: Person) => String(userId) })

export const profileTab: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    Profile: { load: () => import('./UserProfileScreen'), in: 'Dashboard', aliases: ['UserProfile'] },
    UserPersonalInfo: () => import('./personal-info/UserPersonalInfoScreen'),
    UpdateFullName: form(() => import('./personal-info/UpdateFullNameScreen')),
    UpdateEmail: form(() => import('./personal-info/UpdateEmailScreen')),
    UpdateAddress: form(() => import('./personal-info/UpdateAddressScreen')),
    UpdateIban: form(() => import('./personal-info/UpdateIbanScreen')),
    CardDetails: () => import('./cards/CardDetailsScreen'),
    UserProfileAttestationSelector: () => import('./UserProfileAttestationSelectorScreen'),
    UpgradeFamilyCoverage: () => import('./upgrade/UpgradeFamilyCoverageScreen'),
    UpgradeFamilyCoverageSuccess: () => import('./upgrade/UpgradeFamilyCoverageSuccessScreen'),
    PrivacySettings: () => import('./privacy/PrivacySettingsScreen'),
    WhoCanSeeMyCaresScreen: () => import('./privacy/WhoCanSeeMyCaresScreen'),
    WhoseCaresCanISeeScreen: () => import('./privacy/WhoseCaresCanISeeScreen'),
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
