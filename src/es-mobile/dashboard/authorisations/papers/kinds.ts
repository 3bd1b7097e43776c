/** The two papers of a request. `list` is where their pages are kept. */
const PRESCRIPTION = {
  name: 'prescription',
  label: 'app:authorization.informationForm.uploadPrescription',
  list: 'files',
  capture: 'AuthorizationPrescription',
  preview: 'AuthorizationPrescriptionPreview',
} as const

const MEDICAL_REPORT = {
  name: 'medicalReport',
  label: 'app:authorization.informationForm.uploadMedicalReport',
  list: 'medicalReportFiles',
  capture: 'AuthorizationMedicalReport',
  preview: 'AuthorizationMedicalReportPreview',
} as const

type Kind = typeof PRESCRIPTION | typeof MEDICAL_REPORT
export type CaptureRoute = Kind['capture']
export type PreviewRoute = Kind['preview']

export const kindAt = (route: CaptureRoute | PreviewRoute): Kind =>
  route === PRESCRIPTION.capture || route === PRESCRIPTION.preview ? PRESCRIPTION : MEDICAL_REPORT
