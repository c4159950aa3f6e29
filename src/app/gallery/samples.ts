import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Cart } from './Cart';
import { CartLines } from './CartLines';
import { Credit } from './Credit';
import { CreditCards } from './CreditCards';
import { Deals } from './Deals';
import { Deliveries } from './Deliveries';
import { Device } from './Device';
import { Dialogs } from './Dialogs';
import { Display } from './Display';
import { Events } from './Events';
import { Fields } from './Fields';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Illustrations } from './Illustrations';
import { Lists } from './Lists';
import { Loading } from './Loading';
import { LoanCards } from './LoanCards';
import { Missions } from './Missions';
import { Modals } from './Modals';
import { Movement } from './Movement';
import { Payments } from './Payments';
import { ProductCards } from './ProductCards';
import { ProductHeaders } from './ProductHeaders';
import { ProductLists } from './ProductLists';
import { ProductStates } from './ProductStates';
import { Products } from './Products';
import { Questions } from './Questions';
import { Sales } from './Sales';
import { ServiceForms } from './ServiceForms';
import { Sheets } from './Sheets';
import { Skeletons } from './Skeletons';
import { Tabs } from './Tabs';
import { Templates } from './Templates';
import { Wallet } from './Wallet';

export const samples: Record<string, ComponentType> = {
  Buttons,
  Cart,
  CartLines,
  Credit,
  CreditCards,
  Deals,
  Deliveries,
  Device,
  Dialogs,
  Display,
  Events,
  Fields,
  Headers,
  Icons,
  Illustrations,
  Lists,
  Loading,
  LoanCards,
  Missions,
  Modals,
  Movement,
  Payments,
  ProductCards,
  ProductHeaders,
  ProductLists,
  ProductStates,
  Products,
  Questions,
  Sales,
  ServiceForms,
  Sheets,
  Skeletons,
  Tabs,
  Templates,
  Wallet,
};
