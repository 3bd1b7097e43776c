/** Routes that something leads to, but that have no screen yet. Take a line out when its screen comes. */
export const notBuilt = [
  // Cares and documents
  'RequestApproval',
  // Claims
  'GetReimbursed',
  'UnblockReimbursementRequest',
  'PreCareTypeChoice',
  'SevereIllnessDetails',
  // Hospital
  'Hospitalization',
  'HospitalizationDeclarationDetails',
  // Coverage
  'Coverage',
  'CoverageItemDetails',
  'CoverageNotStartedHelp',
  'TravelAssistanceScreen',
  // Health
  'Health',
  'TriageHealthTopics',
  'HealthSpecialistsConsultSelection',
  'MedicalConversation',
  'ClinicBooking',
  'MeditationAndBreathingExercisesLibrary',
  // Family and profile
  'AddDependentHome',
  'DependentInvite',
  'UpgradeFamilyCoverage',
  'PrivacySettings',
  // Help
  'IntercomWebComposer',
] as const
