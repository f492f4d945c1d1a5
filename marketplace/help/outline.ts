/** The app knows these subjects by their ids and draws an icon for each. */
export const SUBJECTS = {
  account: { id: 360002758779, sections: ['profile', 'rewards'] },
  requests: { id: 360002755580, sections: ['asking', 'choosing', 'employing'] },
  payment: { id: 360002755620, sections: ['paying', 'benefits'] },
  trust: { id: 360002766819, sections: ['guarantees'] },
  changes: { id: 360002766839, sections: ['moving', 'canceling'] },
} as const;

export const SECTIONS = {
  profile: ['details', 'alerts'],
  rewards: ['vip', 'referral'],
  asking: ['post', 'price'],
  choosing: ['choose', 'noOffer'],
  employing: ['directEmployment', 'salary'],
  paying: ['charged', 'wallet'],
  benefits: ['cesu', 'taxCredit'],
  guarantees: ['insurance', 'verified'],
  moving: ['date'],
  canceling: ['cancel', 'absent'],
} as const;

export const POPULAR: ArticleKey[] = ['charged', 'cancel', 'post', 'insurance'];

export type SubjectKey = keyof typeof SUBJECTS;
export type SectionKey = keyof typeof SECTIONS;
export type ArticleKey = (typeof SECTIONS)[SectionKey][number];

export interface HelpTexts {
  subjects: Record<SubjectKey, string>;
  sections: Partial<Record<SectionKey, string>>;
  /** The name, and what it says in HTML. */
  articles: Partial<Record<ArticleKey, [name: string, body: string]>>;
}
