import { EditDateAndHourInformation } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';

type CardProps = ComponentProps<typeof EditDateAndHourInformation<string>>;

const asked = (...answers: string[]) =>
  ['Julie', 'Karim', 'Anne-Sophie'].slice(0, answers.length).map((first_name, row) => ({
    first_name,
    status: answers[row],
  }));

const Card = (props: Partial<CardProps>) => (
  <EditDateAndHourInformation<string>
    status="pending"
    currentUserName="Camille"
    description="Bonjour, pouvez-vous venir deux jours plus tard ? Je serai absente samedi."
    oldDate="Samedi 12 septembre"
    oldHour="14:00"
    newDate="Lundi 14 septembre"
    newHour="9:30"
    remainingHour="23 h"
    dateToString={(date) => date}
    jobbers={asked('pending')}
    onCancelPress={() => console.log('withdrawn')}
    onAcceptRequest={() => console.log('accepted')}
    onRefuseRequest={() => console.log('refused')}
    {...props}
  />
);

export const dateChange = {
  'Waiting, can be withdrawn': <Card cancelable />,
  'One of three has accepted': <Card cancelable jobbers={asked('accepted', 'pending', 'refused')} />,
  'To be answered by the jobber': <Card isJobber canVote />,
  'Being refused': <Card isJobber canVote isRefuseLoading />,
  Accepted: <Card status="accepted" jobbers={asked('accepted', 'accepted', 'accepted')} />,
  Refused: <Card status="refused" jobbers={asked('refused')} />,
  'Expired, long dates': (
    <Card
      status="expired"
      currentUserName="Marie-Antoinette de La Tour"
      oldDate="Mercredi 23 septembre 2026"
      newDate="Mercredi 30 septembre 2026"
    />
  ),
};
