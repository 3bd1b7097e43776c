import type { CardProps } from '@/design-system'
import type { ProgramStep } from '../destinations'
import type { HealthProgram } from '../program/HealthProgram'

/** For what tells of a programme and leads on from there. */
export interface ProgramProps<Program = HealthProgram> {
  program: Program
  onOpen(step: ProgramStep): void
}

export type ProgramCardProps<Program = HealthProgram> = ProgramProps<Program> & Pick<CardProps, 'shadow'>
