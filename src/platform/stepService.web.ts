import type { StepService } from './stepService'

// Like an iPhone, the page keeps its own history.
export const stepService: StepService | null = null
