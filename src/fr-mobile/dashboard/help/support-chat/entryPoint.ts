import type { AutomatedAnswerScreenParams } from '../assistant/conversation/contact'
import type { CareSubject } from './careContext'

/** The code and the title by which the assistant knows what a question is about. */
export function entryPointOf({
  page,
  healthGuarantee,
  helpCenterContext,
  userId,
}: CareSubject & { page: string }): Pick<AutomatedAnswerScreenParams, 'entryPoint' | 'entryPointContext'> {
  const isHelpPage = page === 'help_section_contact' || page === 'help_article_footer_contact'
  const entryPoint = isHelpPage ? 'help_center' : page
  const title = healthGuarantee?.title ?? helpCenterContext?.slugs?.[0]?.replaceAll('-', ' ')
  return {
    entryPoint: userId && healthGuarantee ? 'coverage_table' : entryPoint,
    entryPointContext: { title },
  }
}
