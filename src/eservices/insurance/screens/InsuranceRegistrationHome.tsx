import { RegistrationStep } from '@/eservices/insurance/components/RegistrationStep';

const InsuranceRegistrationHome = () => <RegistrationStep statusCount={0} />;

export default InsuranceRegistrationHome;
