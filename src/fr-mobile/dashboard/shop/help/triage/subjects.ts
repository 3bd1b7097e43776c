import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import type { FrTextKey } from '../../../../typed'
import type { HelpSection } from '../../../help/content'
import { fieldsOf, filterHelpContent } from '../../../help/rules'
import type { OpticianContext } from '../../../service-buttons/useOpenOpticianConversation'

/** What a question is about, and who answers it. */
export interface ChatTriageSubject {
  /** Analytics knows it by this name. */
  key: string
  title: FrTextKey
  subtitle?: FrTextKey
  interlocutor: 'optician' | 'support'
  /** The help articles that may answer it first. */
  slugs?: readonly string[]
}

const support: ChatTriageSubject = {
  key: 'support',
  title: 'eyewear:chatTriage.items.supportTitle',
  interlocutor: 'support',
}

const SUBJECTS: Record<OpticianContext, readonly ChatTriageSubject[]> = {
  eyewear: [
    {
      key: 'style',
      title: 'eyewear:chatTriage.items.styleTitle',
      subtitle: 'eyewear:chatTriage.items.styleSubtitle',
      interlocutor: 'optician',
    },
    {
      key: 'size',
      title: 'eyewear:chatTriage.items.sizeTitle',
      subtitle: 'eyewear:chatTriage.items.sizeSubtitle',
      interlocutor: 'optician',
      slugs: ['eyewear-frame-sizing'],
    },
    {
      key: 'prescription',
      title: 'eyewear:chatTriage.items.prescriptionTitle',
      subtitle: 'eyewear:chatTriage.items.prescriptionSubtitle',
      interlocutor: 'support',
      slugs: ['eyewear-lenses', 'eyewear-glasses-prescription'],
    },
    {
      key: 'lenses',
      title: 'eyewear:chatTriage.items.lensesTitle',
      subtitle: 'eyewear:chatTriage.items.lensesSubtitle',
      interlocutor: 'optician',
      slugs: ['eyewear-lenses-extra'],
    },
    {
      key: 'coverage',
      title: 'eyewear:chatTriage.items.coverageTitle',
      subtitle: 'eyewear:chatTriage.items.coverageSubtitle',
      interlocutor: 'support',
      slugs: ['eyewear-glasses-reimbursed-by-kivo', 'eyewear-glasses-beneficiaries'],
    },
    {
      key: 'wrongForMe',
      title: 'eyewear:chatTriage.items.wrongForMeTitle',
      subtitle: 'eyewear:chatTriage.items.wrongForMeSubtitle',
      interlocutor: 'optician',
    },
    support,
  ],
  contactLenses: [
    {
      key: 'contactLensesPrescription',
      title: 'eyewear:chatTriage.items.prescriptionTitle',
      subtitle: 'eyewear:chatTriage.items.prescriptionSubtitle',
      interlocutor: 'support',
      slugs: ['contact-lens-get-prescription', 'contact-lens-read-prescription'],
    },
    {
      key: 'contactLensesCoverage',
      title: 'contactLens:chatTriage.items.coverageTitle',
      subtitle: 'contactLens:chatTriage.items.coverageSubtitle',
      interlocutor: 'support',
      slugs: ['contact-lens-forfait'],
    },
    {
      key: 'contactLensesChoiceTips',
      title: 'contactLens:chatTriage.items.choiceTipsTitle',
      subtitle: 'contactLens:chatTriage.items.choiceTipsSubtitle',
      interlocutor: 'optician',
    },
    {
      key: 'contactLensesOrderQuestion',
      title: 'contactLens:chatTriage.items.orderQuestionTitle',
      subtitle: 'contactLens:chatTriage.items.orderQuestionSubtitle',
      interlocutor: 'support',
    },
    support,
  ],
}

/** Without an optician, only what support can answer. */
export const subjectsAbout = (context: OpticianContext, hasOptician: boolean) =>
  SUBJECTS[context].filter(({ interlocutor }) => hasOptician || interlocutor === 'support')

/** The articles on a subject that the member may read, in the order of their sections. */
export const articlesOn = (
  { slugs = [] }: Pick<ChatTriageSubject, 'slugs'>,
  sections: readonly (HelpSection | undefined)[],
  userAudienceTags: AudienceTags | undefined,
) =>
  sections
    .flatMap((section) => fieldsOf(filterHelpContent(section?.articles, userAudienceTags)))
    .filter(({ slug }) => slugs.includes(slug))
