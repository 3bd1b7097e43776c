import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { getAuthorDoctorPictureUri } from './team/names'

/** A professional may have two pictures, and must have the same face on every screen. */
export const portraitUri = (medicalAdmin: Pick<MedicalAdmin, 'datoAvatar' | 'avatarUri'> | undefined) =>
  getAuthorDoctorPictureUri(medicalAdmin?.datoAvatar?.url || medicalAdmin?.avatarUri)
