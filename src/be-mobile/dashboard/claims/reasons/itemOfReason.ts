import type { CoverageItemId } from '../../coverage/catalogue/ids'

/** What the cover's catalogue calls the care that a reason stands for. */
export const ITEM_OF_REASON = new Map<string, CoverageItemId>([
  ['doctor_visit', 'doctor'],
  ['specialist_consultation', 'specialist'],
  ['physiotherapy', 'physiotherapist'],
  ['psychology', 'psychologist'],
  ['osteopathy', 'osteopath'],
  ['glasses', 'glasses'],
  ['medicines', 'medicines'],
  ['hospitalization', 'hospitalization'],
  ['dental_care', 'dentalCare'],
  ['orthodontic_treatment', 'braces'],
  ['dental_implants', 'dentalProstheses'],
  ['dental_crowns', 'dentalProstheses'],
  ['dental_prosthesis', 'dentalProstheses'],
  ['periodontal_treatment', 'dentalCare'],
])
