import { type ReactNode, useContext, useState } from 'react';
import { AddressSelector } from '../../jobForm/fields/address/AddressSelector';
import { FlowAddress } from '../../jobForm/fields/address/FlowAddress';
import { AuthContext } from '../../services/account/AuthContext';
import type { RequestAddress } from '../../store/actions/jobRequest';

const SignedIn = ({ children }: { children: ReactNode }) => (
  <AuthContext.Provider value={{ ...useContext(AuthContext), userToken: true }}>{children}</AuthContext.Provider>
);

const saved = [
  { id: 1, address: '12 rue Mercière, 69002 Lyon' },
  { id: 2, address: '118 bis avenue du Général de Gaulle, 92100 Boulogne-Billancourt' },
];

const Address = ({ addresses, start = null }: { addresses?: typeof saved; start?: RequestAddress | null }) => {
  const [address, setAddress] = useState(start);
  return <FlowAddress value={address?.address} addresses={addresses} onChange={setAddress} />;
};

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
  'FlowAddress, a visitor': <Address />,
  'FlowAddress, a customer': (
    <SignedIn>
      <Address addresses={saved} start={saved[0]} />
    </SignedIn>
  ),
  'FlowAddress, a long address': (
    <SignedIn>
      <Address addresses={saved} start={saved[1]} />
    </SignedIn>
  ),
  'FlowAddress, a customer without addresses': (
    <SignedIn>
      <Address />
    </SignedIn>
  ),
  AddressSelector: (
    <SignedIn>
      <Journey />
    </SignedIn>
  ),
};
