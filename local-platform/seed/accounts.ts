/** Who can sign in to a fresh world. The passwords are meant for development only. */
export const residents = {
  /** Three units: one with everything, one full of devices, one without a hub. */
  ana: { id: 101, email: 'ana@example.com', password: 'sunflower', first_name: 'Ana', last_name: 'Morales' },
  /** Shares Ana's first unit and has no other. */
  ben: { id: 102, email: 'ben@example.com', password: 'sunflower', first_name: 'Ben', last_name: 'Whitaker' },
  /** Signs in with two factors: `currentCode(secret)` gives the code, and each recovery code works once. */
  chloe: {
    id: 103,
    email: 'chloe@example.com',
    password: 'sunflower',
    first_name: 'Chloe',
    last_name: 'Park',
    secret: 'JBSWY3DPEHPK3PXPJBSWY3DPEHPK3PXP',
    recovery_codes: ['4f7k-92mq', 'w3rt-81xc'],
  },
  /** Must accept the terms before anything else. */
  david: { id: 104, email: 'david@example.com', password: 'sunflower', first_name: 'David', last_name: 'Okafor' },
  /** Has an account, but hasn't moved in. */
  emma: { id: 105, email: 'emma@example.com', password: 'sunflower', first_name: 'Emma', last_name: 'Lindqvist' },
} as const

export const units = { everything: 204, devices: 311, plain: 118 } as const

/** Tokens of invitation links. */
export const invitations = {
  /** Asks for a password. */
  password: 'welcome-grace',
  /** Asks for a password and the zip code of the unit, 78701. */
  zip: 'welcome-henry',
  /** Ben's, who has an account already. */
  returning: 'welcome-back-ben',
} as const
