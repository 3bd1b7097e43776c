import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { documentPreview } from '@/shared/common-mobile/document-preview/feature'
import { common } from '@/shared/common-mobile/feature'
import { impersonation } from '@/shared/common-mobile/impersonation/feature'
import { repaymentResult } from '@/shared/common-mobile/payments/feature'
import { preferences } from '@/shared/common-mobile/preferences/feature'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { cares } from './dashboard/cares/feature'
import { repayment } from './dashboard/cares/repayment/feature'
import { limits } from './dashboard/coverage/limits/feature'
import { documents } from './dashboard/documents/feature'
import { home } from './dashboard/home/feature'
import { profileTab } from './dashboard/profile/feature'
import { developer } from './developer/feature'
import { detailFormats } from './formats/details/feature'
import { formats } from './formats/feature'
import { gate } from './gate/feature'
import { landing } from './landing/feature'
import { login } from './sign-in/feature'
import { support } from './support/feature'

export const features = [
  common,
  landing,
  signIn,
  login,
  preferences,
  developer,
  impersonation,
  gate,
  contactForm,
  support,
  documentPreview,
  formats,
  detailFormats,
  home,
  cares,
  repayment,
  repaymentResult,
  limits,
  documents,
  profileTab,
] as const
