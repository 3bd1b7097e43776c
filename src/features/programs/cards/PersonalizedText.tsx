import type { MedicalProfile } from '../conditions/medicalProfile'
import type { HealthProgram } from '../program/HealthProgram'
import { useFormatProgramString } from '../program/useFormatProgramString'

interface Props {
  program: HealthProgram
  /** The stored one, unless given. */
  medicalProfile?: MedicalProfile
  extraVariables?: Record<string, unknown>
  /** As the editors wrote it. */
  children: string
}

/** The editors' words about a programme, written for this member. Goes inside a text or a heading. */
export const PersonalizedText = ({ program, medicalProfile, extraVariables, children }: Props) =>
  useFormatProgramString(program, medicalProfile)(children, { extraVariables })
