import type { CareTypeHub, DocumentCategory } from '../../../src/api-sdk/fr/insurance/documentRecognition'

interface Edition {
  isSurco: boolean
  hasTeletransmission: boolean
  language: 'fr' | 'en'
}

export function careTypeHubs({ isSurco, hasTeletransmission, language }: Edition): CareTypeHub[] {
  const say = (fr: string, en: string) => (language === 'fr' ? fr : en)
  const statement: DocumentCategory[] = hasTeletransmission ? [] : ['ss_decompte']
  const care = (title: string, codes: string | string[], needs: DocumentCategory[]) => ({
    title,
    guaranteeShortCodes: [codes].flat(),
    requiredDocuments: needs.concat(isSurco ? 'mutuelle_decompte' : []).map((category) => ({ category })),
  })

  return [
    {
      key: 'consultation',
      emoji: '🩺',
      title: 'Consultation',
      careTypes: [
        care(say('Généraliste', 'General practitioner'), 'GENERALIST', statement),
        care(say('Spécialiste', 'Specialist'), 'SPECIALIST', statement),
      ],
    },
    {
      key: 'dentaire',
      emoji: '🦷',
      title: say('Dentiste', 'Dentist'),
      careTypes: [care(say('Soins dentaires', 'Dental care'), 'DENTAL_CARE', statement)],
    },
    {
      key: 'pharmacie',
      emoji: '💊',
      title: say('Pharmacie', 'Pharmacy'),
      careTypes: [care(say('Médicaments', 'Medicines'), 'PHARMACY', statement)],
    },
    {
      key: 'paramedical',
      emoji: '🤕',
      title: say('Kiné, infirmier', 'Physio, nurse'),
      careTypes: [care(say('Séance', 'Session'), 'PARAMEDICAL', statement)],
    },
    {
      key: 'analyses',
      emoji: '🧪',
      title: say('Analyses', 'Analysis'),
      careTypes: [care(say('Prise de sang', 'Blood test'), 'LABORATORY', statement)],
    },
    {
      key: 'lunettes',
      emoji: '👓',
      title: say('Lunettes', 'Glasses'),
      careTypes: [
        care(
          say('Monture et verres', 'Frame and lenses'),
          ['GLASSES', 'GLASSES_SIMPLE'],
          ['invoice', 'prescription'],
        ),
      ],
    },
    {
      key: 'medecines_douces',
      emoji: '🪷',
      title: say('Médecines douces', 'Alternative medicine'),
      description: say(
        'La facture doit porter le nom du professionnel.',
        'The invoice must show the practitioner’s name.',
      ),
      careTypes: [care(say('Ostéopathie', 'Osteopathy'), 'ALTERNATIVE_MEDICINE', ['invoice'])],
    },
    {
      key: 'radiologie',
      emoji: '🩻',
      title: say('Radiologie', 'Radiology'),
      careTypes: [care(say('Radio, échographie', 'X-ray, ultrasound'), 'IMAGING', statement)],
    },
    {
      key: 'esthetique',
      emoji: '✨',
      title: say('Chirurgie esthétique', 'Cosmetic surgery'),
      careTypes: [care(say('Intervention', 'Operation'), 'COSMETIC_SURGERY', ['invoice'])],
    },
    { key: 'other', emoji: '📄', title: say('Autre soin', 'Other care'), careTypes: [] },
  ]
}
