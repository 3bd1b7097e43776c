/** Routes that something leads to, but that have no screen yet. Take a line out when its screen comes. */
export const notBuilt = [
  // Tabs
  'Health',
  'Payments',
  'Benefits',
  'Cards',
  'Coverage',
  'Wellbeing',
  // Profile
  'AddDependentHome',
  // Coverage
  'CoverageMenuScreen',
  'CoverageSummaryScreen',
  'CoverageDetailsScreen',
  'CoverageSearchScreen',
  'CoverageDravo',
  'CoverageDescription',
  'TravelAssistance',
  // Doctors
  'DoctorSearch',
  'DoctorsList',
  'DoctorDetails',
  'AppointmentTypeScreen',
  'NetworkMap',
  // Appointments
  'DoctorCalendar',
  'BookingSpecialty',
  'BookingPatient',
  'BookingResultView',
  'UserBooking',
  'UserVirtualBooking',
  'BookingScheduling',
  'Teleconsultation',
  'Clinic',
  'ClinicBooking',
  'MedicalChatVideoScreen',
  // Claims and authorisations
  'PostCare',
  'Authorizations',
  // Payments, benefits and cards
  'TransactionDetails',
  'CardSettings',
  // Wellbeing
  'RedirectToMindScreen',
  // Help
  'IntercomWebComposer',
] as const
