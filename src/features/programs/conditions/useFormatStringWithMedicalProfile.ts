import { useCallback } from 'react'
import { useLanguage } from '@/foundation/texts'
import type { FormatOptions } from './evaluators'
import type { MedicalProfile } from './medicalProfile'
import { useEvaluators } from './useEvaluators'
import { useMedicalProfile } from './useMedicalProfile'

const MARKUP = /\{\{|\{%/

/**
 * Writes the editors' templates for the member, over the given profile or else the stored one. While the
 * evaluators load, a text with markup is empty.
 */
export function useFormatStringWithMedicalProfile(medicalProfile?: MedicalProfile) {
  const { member, traits } = useMedicalProfile({ enabled: !medicalProfile })
  const evaluators = useEvaluators()
  const language = useLanguage()
  const profile = medicalProfile ?? traits

  return useCallback(
    (format: string, options?: FormatOptions) => {
      if (!MARKUP.test(format)) return format
      const withMember = { ...(member && { user: member }), ...options }
      return evaluators?.formatStringWithMedicalProfile(format, profile ?? [], withMember) ?? ''
    },
    // Some words that templates know are texts of ours.
    // oxlint-disable-next-line react/exhaustive-deps
    [evaluators, member, profile, language],
  )
}
