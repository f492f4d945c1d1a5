import { type ReactNode, useContext, useState } from 'react';
import { AddressSelector } from '../../jobForm/fields/address/AddressSelector';
import { AuthContext } from '../../services/account/AuthContext';
import type { RequestAddress } from '../../store/actions/jobRequest';

const SignedIn = ({ children }: { children: ReactNode }) => (
  <AuthContext.Provider value={{ ...useContext(AuthContext), userToken: true }}>{children}</AuthContext.Provider>
);

const saved = [
  { id: 1, address: '12 rue Mercière, 69002 Lyon' },
  { id: 2, address: '118 bis avenue du Général de Gaulle, 92100 Boulogne-Billancourt' },
];

const Journey = () => {
  const [start, setStart] = useState<RequestAddress | null>(saved[0]!);
  const [end, setEnd] = useState<RequestAddress | null>(null);
  return (
    <AddressSelector
      title="Où se trouvent les affaires ?"
      startAddress={start?.address}
      endAddress={end?.address}
      addresses={saved}
      setStartAddress={setStart}
      setEndAddress={setEnd}
    />
  );
};

export const addresses: Record<string, ReactNode> = {
  AddressSelector: (
    <SignedIn>
      <Journey />
    </SignedIn>
  ),
};
