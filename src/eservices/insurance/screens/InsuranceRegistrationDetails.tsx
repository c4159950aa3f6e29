import { RegistrationStep } from '@/eservices/insurance/components/RegistrationStep';

const InsuranceRegistrationDetails = () => <RegistrationStep statusCount={2} />;

export default InsuranceRegistrationDetails;
